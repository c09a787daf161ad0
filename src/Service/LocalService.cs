using System.Net;

namespace Kestova.Service;

/// <summary>The web service that belongs to the app. It listens on this machine only.</summary>
public sealed class LocalService
{
    const long LargestBody = 128 << 20;

    readonly WebApplication app;
    readonly Store store;

    LocalService(WebApplication app, Store store) => (this.app, this.store) = (app, store);

    /// <summary>The address of the service, without a slash at the end.</summary>
    public string Url => app.Urls.First();

    /// <summary>What became of the old database, when it was damaged.</summary>
    public Damage? Damage => store.Damage;

    public static async Task<LocalService> Start(ServiceOptions options)
    {
        // The app waits for this: the database opens while the web server is built.
        var opening = Task.Run(() =>
        {
            Directory.CreateDirectory(options.DataFolder);
            return Store.Open(Path.Combine(options.DataFolder, "kestova.db"), options.Log);
        });
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = LargestBody;
            kestrel.AddServerHeader = false;
            kestrel.Listen(IPAddress.Loopback, options.Port);
        });
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, HostedByUs>();
        var app = builder.Build();
        var service = new LocalService(app, await opening);
        try
        {
            await service.Open(options);
            return service;
        }
        catch
        {
            await service.Stop();
            throw;
        }
    }

    async Task Open(ServiceOptions options)
    {
        app.Use(OwnPagesOnly);
        app.UseWebSockets();
        app.UseRouting();
        var api = new Api(store, options, await store.Do(KeyText));
        api.Map(app);
        Pages.Map(app, store, api);
        Content.Map(app, store, options);
        new Speech(options).Map(app);
        app.UseEndpoints(_ => { });
        await app.StartAsync();
    }

    public async Task Stop()
    {
        // The app is closing: an answer in the making doesn't hold it up.
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(2));
        await app.StopAsync(patience.Token);
        await app.DisposeAsync();
        store.Dispose();
    }

    // Kept for good: an app that is running goes on understanding a service that was started anew.
    static string KeyText(Db db)
    {
        db.Execute($"INSERT OR IGNORE INTO setting (name, value) VALUES ('key text', {Secrets.NewToken()})");
        return db.Value<string>($"SELECT value FROM setting WHERE name = 'key text'")!;
    }

    /// <summary>Any web page in any browser here can send a form to this port, so a request must come from nowhere or from our own pages.</summary>
    static Task OwnPagesOnly(HttpContext context, RequestDelegate next)
    {
        var host = context.Request.Host;
        var origin = context.Request.Headers.Origin;
        // Pictures and sounds come without an origin, but a browser tells whose page wants them.
        var isOwn = (origin.Count == 0 || origin == $"http://{host}") && context.Request.Headers["Sec-Fetch-Site"].ToString() is "" or "none" or "same-origin";
        if (host.Host is "127.0.0.1" or "localhost" && host.Port == context.Connection.LocalPort && isOwn) return next(context);
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    /// <summary>Leaves Ctrl+C and the end of the process to the program around the service.</summary>
    sealed class HostedByUs : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancel) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancel) => Task.CompletedTask;
    }
}
