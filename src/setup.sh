# What ./play and ./test share: both bring what is missing, and say so. The build itself fetches pictures, fonts and voices.

say() { printf '· %s\n' "$*" >&2; }

missing=()

# want PACKAGE TEST...: remembers a Debian package whose test fails.
want() {
  local package=$1
  shift
  "$@" >/dev/null 2>&1 || missing+=("$package")
}

library() { [[ $libraries == *"$1 "* ]]; }

install_packages() {
  ((${#missing[@]})) || return 0
  if ! command -v apt-get >/dev/null; then
    say "this system seems to lack ${missing[*]} (Debian's names); going on without"
    return 0
  fi
  say "installing ${missing[*]}"
  local root=()
  ((EUID == 0)) || root=(sudo)
  local get=("${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get -qq -o DPkg::Lock::Timeout=300)
  # The lists may be old or missing, so a failure is worth a second try.
  "${get[@]}" install -y --no-install-recommends "${missing[@]}" >/dev/null 2>&1 ||
    { "${get[@]}" update && "${get[@]}" install -y --no-install-recommends "${missing[@]}" >/dev/null; } ||
    say "that failed; going on without"
}

want_desktop() {
  [[ $(uname) == Linux ]] || return 0
  local package libraries
  libraries=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p)
  for package in libgl1:libGL.so.1 libegl1:libEGL.so.1 libfontconfig1:libfontconfig.so.1 libasound2:libasound.so.2 \
    libx11-6:libX11.so.6 libxext6:libXext.so.6 libxcursor1:libXcursor.so.1 libxi6:libXi.so.6 libxrandr2:libXrandr.so.2 libxkbcommon0:libxkbcommon.so.0; do
    want "${package%%:*}" library "${package#*:}"
  done
  want libgl1-mesa-dri compgen -G '/usr/lib/*/dri/*_dri.so'
  want fonts-noto-cjk compgen -G '/usr/share/fonts/*/*/*CJK*'
  want fonts-noto-color-emoji compgen -G '/usr/share/fonts/*/*/*Emoji*'
}
