using System.Net;

namespace Kestova.Lessons;

/// <summary>The system's proxy, for what lies outside: a service on this machine is never asked for through it.</summary>
public sealed class OutsideProxy : IWebProxy
{
    public static readonly OutsideProxy Instance = new();

    readonly IWebProxy system = HttpClient.DefaultProxy;

    public ICredentials? Credentials { get => system.Credentials; set => system.Credentials = value; }
    public Uri? GetProxy(Uri destination) => system.GetProxy(destination);
    public bool IsBypassed(Uri host) => host.IsLoopback || system.IsBypassed(host);
}
