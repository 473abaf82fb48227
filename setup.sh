# Read by ./play and ./test: everything that a fresh machine needs before the program runs.

# Large blocks, such as decoded pictures, come in large pages and go back to the system as soon as they are free.
export GLIBC_TUNABLES=glibc.malloc.mmap_threshold=1000000:glibc.malloc.hugetlb=1
# The compiler writes its code straight into place, which saves a tenth of the start.
export DOTNET_EnableWriteXorExecute=0
# The way into a machine and a whole feature fit into the young memory, so that nothing is collected meanwhile.
export DOTNET_GCgen0size=0x4000000
# A few large arrays would call for a collection of everything, twice while the game starts.
export DOTNET_GCLOHThreshold=0x200000
# Without a session the graphics driver asks for this folder with an error line.
export XDG_RUNTIME_DIR="${XDG_RUNTIME_DIR:-$PWD/out}"
# Without a session's message bus the window would start one of its own, only to ask it nothing.
[ -n "${DBUS_SESSION_BUS_ADDRESS:-}" ] || [ -S "$XDG_RUNTIME_DIR/bus" ] || export DBUS_SESSION_BUS_ADDRESS=disabled:

need_dotnet() {
    if ! dotnet --list-sdks 2>/dev/null | grep -q '^10\.'; then
        echo "The .NET 10 SDK is needed: https://dotnet.microsoft.com/download" >&2
        exit 1
    fi
}

# Installs missing Debian packages, or names them where that is not possible.
need_packages() {
    command -v dpkg-query >/dev/null || return 0
    local installed missing=()
    installed=$(dpkg-query -W -f '<${Package} ${Status}>' "$@" 2>/dev/null || true)
    for package in "$@"; do
        [[ $installed == *"<$package install ok installed>"* ]] || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return 0

    local root=()
    if [ "$(id -u)" -ne 0 ]; then
        if ! sudo -n true 2>/dev/null; then
            echo "Please install: ${missing[*]}" >&2
            return 0
        fi
        root=(sudo)
    fi
    echo "Installing ${missing[*]}" >&2
    export DEBIAN_FRONTEND=noninteractive
    "${root[@]}" apt-get update -qq >&2
    "${root[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
}

# The first source that is newer than a file; further words narrow the search.
newer() {
    local stamp=$1
    shift
    find Directory.* src art sound data scripts texts \( -name bin -o -name obj \) -prune -o "$@" -newer "$stamp" -print -quit
}

run_quietly() {
    local output
    output=$("$@" 2>&1) || { echo "$output" >&2; exit 1; }
}

# Runs the build while pictures and sounds are baked: a compiler does most things one after the other, and leaves cores to spare.
build_beside_bake() {
    local bake
    mkdir -p out
    run_quietly dotnet build src/bake -c Release -v quiet --nologo
    dotnet src/bake/bin/Release/net10.0/Kavora.Bake.dll >out/bake.log 2>&1 &
    bake=$!

    # Whoever gives up leaves no bake behind, which the next one would run into.
    trap "kill $bake 2>/dev/null || true" EXIT
    run_quietly "$@" -p:Bake=false
    wait "$bake" || { cat out/bake.log >&2; exit 1; }
    trap - EXIT
}

# Builds and bakes when a source is newer than the last time.
build() {
    [ -e out/built ] && [ -z "$(newer out/built)" ] && return 0

    need_dotnet
    need_packages libegl1 libgl1 libgl1-mesa-dri
    mkdir -p out
    touch out/building
    [ -e out/built ] || echo "The first start takes about a minute." >&2
    echo "Compiling and baking pictures and sounds" >&2
    # Precompiled, so that the lobby is there in a moment.
    build_beside_bake dotnet publish src/play -c Release -o out/play -p:RunAnalyzers=false -v quiet --nologo

    # The build has made folders beside the sources; only a file that was edited meanwhile counts.
    [ -n "$(newer out/building -type f)" ] || touch out/building
    mv out/building out/built
}
