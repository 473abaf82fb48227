# Read by ./play and ./test: everything that a fresh machine needs before the program runs.

# Large blocks, such as decoded pictures, come in large pages.
export GLIBC_TUNABLES=glibc.malloc.hugetlb=1
# The compiler writes its code straight into place, which saves a tenth of the start.
export DOTNET_EnableWriteXorExecute=0
# The way into a machine and a whole feature fit into the young memory, so that nothing is collected meanwhile.
export DOTNET_GCgen0size=0x4000000
# The SDK then needs no library of languages, and speaks the one that ./test reads.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
# A first build begins neither with a welcome nor with a certificate for websites.
export DOTNET_NOLOGO=1 DOTNET_GENERATE_ASPNET_CERTIFICATE=false
# Without a session the graphics driver asks for this folder with an error line.
export XDG_RUNTIME_DIR="${XDG_RUNTIME_DIR:-$PWD/out}"
# Without a session's message bus the window would start one of its own, only to ask it nothing.
[ -n "${DBUS_SESSION_BUS_ADDRESS:-}" ] || [ -S "$XDG_RUNTIME_DIR/bus" ] || export DBUS_SESSION_BUS_ADDRESS=disabled:

# What a window needs.
screen=(libegl1 libgl1 libgl1-mesa-dri)

# Everything that a step needs from outside: an SDK and the Debian packages named.
need() {
    find_dotnet
    if has_dotnet; then
        need_packages ca-certificates "$@"
    else
        need_packages ca-certificates curl "$@"
        need_dotnet
    fi
}

# An SDK beside the path: what need_dotnet has fetched, or the user's own.
find_dotnet() {
    local home
    for home in "$PWD/out/dotnet" ~/.dotnet; do
        if compgen -G "$home/sdk/10.*" >/dev/null; then
            export DOTNET_ROOT=$home PATH="$home:$PATH"
            return
        fi
    done
}
find_dotnet

has_dotnet() {
    dotnet --list-sdks 2>/dev/null | grep -q '^10\.'
}

# Takes the system's package where there is one, else the official SDK.
need_dotnet() {
    if may_install && apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1; then
        need_packages dotnet-sdk-10.0
        has_dotnet && return 0
    fi

    echo "Fetching the .NET 10 SDK into out/dotnet" >&2
    rm -rf out/dotnet.new
    if { curl -fsSL https://dot.net/v1/dotnet-install.sh | bash -s -- --channel 10.0 --install-dir out/dotnet.new --no-path; } >out/dotnet.log 2>&1; then
        mv out/dotnet.new out/dotnet
        find_dotnet
    fi
    has_dotnet && return 0
    rm -rf out/dotnet.new
    echo "The .NET 10 SDK is needed: https://dotnet.microsoft.com/download. It could not be fetched: $(reason_in out/dotnet.log)" >&2
    exit 1
}

may_install() {
    command -v apt-get >/dev/null && { [ "$(id -u)" -eq 0 ] || sudo -n true 2>/dev/null; }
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

    if ! may_install; then
        echo "Please install: ${missing[*]}" >&2
        return 0
    fi
    local apt=(env DEBIAN_FRONTEND=noninteractive LC_ALL=C apt-get)
    [ "$(id -u)" -eq 0 ] || apt=(sudo "${apt[@]}")
    echo "Installing ${missing[*]}" >&2

    # Another apt may be fetching the lists: an installation can be told to wait for it, an update cannot.
    local told
    for _ in {1..24}; do
        told=$("${apt[@]}" update -qq 2>&1) || true
        [[ $told == *lists/lock* ]] || break
        sleep 5
    done
    [ -z "$told" ] || echo "$told" >&2
    "${apt[@]}" install -o DPkg::Lock::Timeout=120 -y -qq --no-install-recommends "${missing[@]}" >/dev/null ||
        echo "Please install: ${missing[*]}" >&2
}

# The first source that is newer than a file; further words narrow the search.
newer() {
    local stamp=$1
    shift
    find Directory.* src art sound data scripts texts \( -name bin -o -name obj \) -prune -o "$@" -newer "$stamp" -print -quit
}

# Two first starts at once would build into each other: the second waits.
alone() {
    mkdir -p out
    {
        if command -v flock >/dev/null && ! flock -n 9; then
            echo "Waiting for another start that is building" >&2
            flock 9
        fi
        # What a build leaves running must not hold the lock.
        "$@" 9>&-
    } 9>out/lock
}

# The line of a log that tells why a step has failed.
reason_in() {
    grep -m 1 -i -e 'no space left' -e 'could not' -e 'error' "$1" || tail -n 1 "$1"
}

# A long step; what it says is kept for the case that it fails.
run_quietly() {
    local status=0
    # The shell itself says nothing of a step that the system has killed.
    { "$@" >out/build.log 2>&1; } 2>/dev/null || status=$?
    [ "$status" -eq 0 ] || give_up "$status" out/build.log
}

give_up() {
    if [ "$1" -eq 137 ] || grep -qE 'code 137|exited prematurely|OutOfMemory' "$2"; then
        echo "The memory was not enough: $(free_memory) MB are free. Close other programs and start again, what is baked is kept." >&2
    elif grep -qi 'no space left' "$2"; then
        reason_in "$2" >&2
    else
        grep -v -e ' -> ' -e 'groups baked$' "$2" >&2
    fi
    exit 1
}

# In megabytes, on this machine or in this container or session.
free_memory() {
    local free session group limit used
    free=$(awk '/^MemAvailable/ { print int($2 / 1024) }' /proc/meminfo 2>/dev/null || true)
    session=$(sed -n 's/^0:://p' /proc/self/cgroup 2>/dev/null || true)
    for group in "/sys/fs/cgroup$session" /sys/fs/cgroup /sys/fs/cgroup/memory; do
        limit=$(cat "$group"/memory.{max,limit_in_bytes} 2>/dev/null || true)
        used=$(awk '/^(anon|total_rss) / { print $2 }' "$group/memory.stat" 2>/dev/null || true)
        if [[ $limit =~ ^[0-9]{1,15}$ ]] && [ $(((limit - used) >> 20)) -lt "${free:-0}" ]; then
            free=$(((limit - used) >> 20))
        fi
    done
    echo "${free:-1000000}"
}

# A sign of life on long work.
tell_progress() {
    local built baked
    SECONDS=0
    while sleep 15 >/dev/null 2>&1; do
        built=$(tail -n 1 out/build.log | sed 's/^ *//; s/ -> .*/ is compiled/; s/\.*$//')
        baked=$(tail -n 1 out/bake.log)
        printf '  %d:%02d  %s, %s\n' $((SECONDS / 60)) $((SECONDS % 60)) "${built:-compiling}" "${baked/#out\/content: */all is baked}" >&2
    done
}

# Runs the build while pictures and sounds are baked: a compiler does most things one after the other, and leaves cores to spare. Where memory
# is short they take turns, and one compiler at a time runs in a process that ends with its work.
build_beside_bake() {
    local bake progress sparing=()
    [ -e out/content ] || echo "The first time this fetches some 400 MB of packages and draws all pictures, which takes some minutes." >&2
    if [ "$(free_memory)" -lt 3500 ]; then
        echo "Little memory is free: compiling waits until all is baked." >&2
        sparing=(-m:1 -p:UseSharedCompilation=false)
    fi
    echo "nothing baked yet" >out/bake.log
    tell_progress &
    progress=$!
    trap "kill $progress" EXIT
    run_quietly dotnet build src/bake -c Release -v minimal -clp:NoSummary --nologo ${sparing[@]+"${sparing[@]}"}
    # The compiler takes longer and needs few cores at a time, so the bake, which would fill them all, gives way to it.
    nice dotnet src/bake/bin/Release/net10.0/Kavora.Bake.dll >>out/bake.log 2>&1 &
    bake=$!

    # Whoever gives up leaves no bake behind, which the next one would run into.
    trap "kill $progress $bake 2>/dev/null || true" EXIT
    if [ ${#sparing[@]} -gt 0 ]; then
        echo "compiling waits" >out/build.log
        wait_for_bake "$bake"
        bake=
    fi
    run_quietly "$@" -v minimal -clp:NoSummary --nologo -p:Bake=false ${sparing[@]+"${sparing[@]}"}
    [ -z "$bake" ] || wait_for_bake "$bake"
    { kill "$progress" && wait "$progress"; } 2>/dev/null || true
    trap - EXIT
}

wait_for_bake() {
    local status=0
    { wait "$1"; } 2>/dev/null || status=$?
    [ "$status" -eq 0 ] || give_up "$status" out/bake.log
}

is_built() {
    [ -e out/built ] && [ -z "$(newer out/built)" ]
}

# Builds and bakes when a source is newer than the last time.
build() {
    is_built || alone build_now
}

build_now() {
    # Another start may just have done it.
    is_built && return 0
    need "${screen[@]}"
    touch out/building
    echo "Compiling and baking pictures and sounds" >&2
    # Precompiled, so that the lobby is there in a moment. (Not with -o: the SDK cannot take a whole path that has an apostrophe.)
    build_beside_bake dotnet publish src/play -c Release -p:PublishDir=../../out/play/ -p:RunAnalyzers=false -p:KeepsDebugFiles=true

    # The build has made folders beside the sources; only a file that was edited meanwhile counts.
    [ -n "$(newer out/building -type f)" ] || touch out/building
    mv out/building out/built
}
