using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Runtime.CompilerServices;

namespace Kestova.Tests;

static class Door
{
    /// <summary>All tests run behind a proxy that leads nowhere: what is on this machine must be found without it.</summary>
    [ModuleInitializer]
    internal static void StandBehindProxy() => HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");

    // A client may still hold a connection to whoever had the same address before.
    static readonly ConcurrentDictionary<string, bool> used = [];

    /// <summary>Opens a web address of its own on this machine, without a slash at its end.</summary>
    public static HttpListener Open(out string address)
    {
        while (true)
        {
            using (var free = new TcpListener(IPAddress.Loopback, 0))
            {
                free.Start();
                address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}";
            }
            if (!used.TryAdd(address, true)) continue;
            var door = new HttpListener { Prefixes = { address + "/" } };
            try
            {
                door.Start();
                return door;
            }
            // Another test was quicker.
            catch (HttpListenerException) { }
        }
    }
}
