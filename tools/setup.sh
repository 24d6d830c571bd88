# Sourced by ./run and ./test: installs what is missing and builds. Who waits at a terminal sees how
# far it is.

project=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd -P)

# install_packages [PACKAGE…]: those of packages.txt, and these
install_packages() {
    local wanted installed missing
    # Since Debian 13, what reads SVG pictures has a package of its own.
    [ "$(. /etc/os-release && echo "$VERSION_CODENAME")" = bookworm ] || set -- "$@" qt6-svg-plugins
    wanted=$(sort "$project/tools/packages.txt" <(printf '%s\n' "$@"))
    installed=$(dpkg-query -W -f '${db:Status-Abbrev} ${Package}\n' 2>/dev/null |
        awk '$1 == "ii" { print $2 }' | sort)
    missing=$(comm -23 <(echo "$wanted") <(echo "$installed"))
    [ -n "$missing" ] || return 0

    echo "Installing missing packages:" $missing
    local as_root=()
    if [ "$(id -u)" != 0 ]; then
        command -v sudo >/dev/null || { echo "Please install them as root." >&2; return 1; }
        as_root=(sudo)
    fi
    local quiet=(-qq)
    [ ! -t 1 ] || quiet=()
    "${as_root[@]}" apt-get update "${quiet[@]}"
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y "${quiet[@]}" \
        --no-install-recommends $missing
}

# build FOLDER [CMAKE OPTION…]: all, or only the $targets
build() {
    local folder=$1
    shift
    # One that was moved or copied with its project still names the old place.
    if ! grep -qsx "CMAKE_HOME_DIRECTORY:INTERNAL=$project" "$folder/CMakeCache.txt"; then
        rm -rf "$folder/CMakeCache.txt" "$folder/CMakeFiles" "$folder/build.ninja"
    fi
    if [ ! -e "$folder/build.ninja" ]; then
        mkdir -p "$folder"
        [ ! -t 1 ] || echo "The first build takes a few minutes."
        cmake -S "$project" -B "$folder" -G Ninja \
            -DCMAKE_CXX_COMPILER_LAUNCHER="$project/tools/ccached" \
            -DCMAKE_CXX_FLAGS=-fpch-preprocess "$@" >"$folder/configure.log" 2>&1 ||
            { cat "$folder/configure.log" >&2; return 1; }
    fi
    # Another shell may be building it.
    if [ -t 1 ]; then
        flock "$folder" ninja -C "$folder" ${targets:-}
    else
        flock "$folder" ninja -C "$folder" --quiet ${targets:-} 2>&1 |
            sed "/no work to do/d; /^-- /d"
    fi
}
