/// A menu whose rows have a description under the name.
MenuListSingleLine {
    showsDescriptions: true
}
