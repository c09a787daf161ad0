using System.Runtime.InteropServices;

namespace Kestova.Desktop;

/// <summary>What pictures took that are gone. The runtime doesn't know how much the drawing library holds for them, and may let it lie for minutes.</summary>
/// <param name="much">So many bytes more than after the last time are worth a moment.</param>
sealed class Litter(long much)
{
    long kept;

    public bool IsMuch => Environment.WorkingSet > kept + much;

    public void Collect()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        trim?.Invoke(0);
        kept = Environment.WorkingSet;
    }

    // Linux keeps what a program has freed for it, unless it is told otherwise.
    static readonly Func<nint, int>? trim = OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var c) && NativeLibrary.TryGetExport(c, "malloc_trim", out var function)
        ? Marshal.GetDelegateForFunctionPointer<Trim>(function).Invoke
        : null;

    delegate int Trim(nint keep);
}
