/*
 * Runs the service as a console program: it reads the options, starts the service, prints its
 * address and waits for SIGINT or SIGTERM before stopping it in order. The exit code is 0 after
 * such a stop, and 1 when the start fails in one of the ways listed in the catch.
 */
using System.Data.Common;
using System.Runtime.InteropServices;
using Kestova.Service;

// The service alone: --port 5080 --data FOLDER --content FOLDER --pictures FOLDER --font FILE --speech KEY:SECRET
string Option(string name, string otherwise) =>
    Array.IndexOf(args, "--" + name) is not (>= 0 and var i) ? otherwise : i + 1 < args.Length && args[i + 1] != "" ? args[i + 1] : throw new FormatException($"Nothing is said after --{name}.");

// The type sets the range, 0 to 65535. With 0 the system picks a free port, and the address
// printed after the start shows which.
int Port(string typed) => ushort.TryParse(typed, out var port) ? port : throw new FormatException($"--port is a number up to {ushort.MaxValue}, which \"{typed}\" isn't.");

LocalService service;
try
{
    var data = Option("data", Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Kestova"));
    var content = new FolderContent(Option("content", Path.Combine(data, "content")));
    service = await LocalService.Start(new()
    {
        DataFolder = data,
        Port = Port(Option("port", "5080")),
        TextMessages = new ConsoleMessages(),
        Content = content,
        Media = content,
        Pictures = Option("pictures", "node_modules/@lobehub/fluent-emoji-3d/assets"),
        Hearing = Kestova.Hearing.Ear.FolderIn("node_modules"),
        Speech = Option("speech", "").Split(':') is [var key, var secret] ? new("", "", key, secret) : null,
        Log = Console.Error.WriteLine,
    });
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or DbException or FormatException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
Console.WriteLine(service.Url);

var ended = new TaskCompletionSource();
void End(PosixSignalContext signal)
{
    // Keeps the signal from ending the process at once, so that Stop still runs and the store is
    // closed.
    signal.Cancel = true;
    // A second signal may come while the service stops, and SetResult would throw then.
    ended.TrySetResult();
}
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
await ended.Task;
await service.Stop();
return 0;

/// <summary>The person at this machine reads the text messages here.</summary>
sealed class ConsoleMessages : ITextMessages
{
    public void Send(string phone, string text) => Console.WriteLine($"短信 {phone}：{text}");
}
