using System.Reflection;

namespace Kestova.Desktop;

/// <summary>The camps that lie beside this program, each in a library of its own.</summary>
static class CampLibraries
{
    public static readonly Assembly[] All = [.. Directory.GetFiles(AppContext.BaseDirectory, "Kestova.Camps.*.dll").Order(StringComparer.Ordinal).Select(file => Assembly.Load(Path.GetFileNameWithoutExtension(file)))];
}
