using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Kestova.Desktop;

/// <summary>Rings when the same person starts Kestova once more for the same data folder. That is all it tells, and nobody else can ring it.</summary>
sealed class Doorbell : IDisposable
{
    readonly CancellationTokenSource leaving = new();
    readonly Task listening;

    public Doorbell(string folder, Action rung) => listening = Listen(folder, rung);

    /// <summary>Does anybody hear it?</summary>
    public static bool Ring(string folder)
    {
        try
        {
            using var bell = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.Out, PipeOptions.CurrentUserOnly);
            bell.Connect(200);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or TimeoutException)
        {
            return false;
        }
    }

    async Task Listen(string folder, Action rung)
    {
        try
        {
            while (true)
            {
                await using var bell = new NamedPipeServerStream(NameOf(folder), PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await bell.WaitForConnectionAsync(leaving.Token);
                rung();
            }
        }
        catch (OperationCanceledException)
        {
            // The window is closed.
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info($"A second start won't find this one: {e.Message}");
        }
    }

    // Some systems allow only short ones.
    static string NameOf(string folder) => $"kestova-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{Environment.UserName} {folder}")))[..16]}";

    public void Dispose()
    {
        leaving.Cancel();
        listening.Wait();
        leaving.Dispose();
    }
}
