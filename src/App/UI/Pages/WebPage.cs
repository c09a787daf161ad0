using AngleSharp.Dom;
using AngleSharp.Html.Parser;
using static Kestova.Engine.Make;
using Node = Kestova.Engine.Node;

namespace Kestova.App;

/// <summary>Shows a small web page of the service: text, lists, pictures, links and forms. Links to other places open in the system's browser.</summary>
public sealed class WebPage : Component
{
    readonly ScrollView scroll = new();
    Uri? address;
    int request;

    /// <summary>What the page says to the app, such as "close" or "success".</summary>
    public event Action<string>? Message;

    public Node Build(float x, float y, float width, float height)
    {
        scroll.Content = Ui.Scrolled(width, new Column { FitHeight = true, Spacing = new(0, 20), Padding = new(60, 44) });
        return Panel("WebPage", x, y, width, height, Color.White, this, new Mask { Radius = 44 }, scroll, scroll.Content);
    }

    public void Load(string address) => Load(new Uri(address), null);

    void Load(Uri target, WebForm? form)
    {
        var mine = ++request;
        if (form is null)
        {
            Say(MESSAGES.Wait + "……");
            scroll.Content!.Add(new Node("spinner") { Size = new(110, 110), With = { new Icon("refresh") { Color = Color.Blue }, new RotateObject { rotateSpeed = 240 } } });
        }
        else UIManager.Instance.ShowLoadingBar(MESSAGES.Wait);
        Web.Send(target.AbsoluteUri, form, 15, reply =>
        {
            if (form is not null) UIManager.Instance.HideLoadingBar();
            if (mine != request || Destroyed) return;
            if (reply.Success)
            {
                Show(reply.Text, target);
                return;
            }
            // What was filled in stays, and can be sent again.
            if (form is not null)
            {
                UIManager.Instance.ShowToast("没提交成功，请再试一次。");
                return;
            }
            Say("页面打不开，请再试一次。");
            scroll.Content!.Add(TextButton("again", "再试一次", 0, 0, 400, 110, Color.Orange, () => Load(target, null)));
        });
    }

    void Say(string text)
    {
        scroll.Content!.DestroyChildren();
        scroll.Content.Add(Text(text, 40, 0, 0, scroll.Content.Width, 200, Color.SoftInk));
        scroll.ToTop();
    }

    /// <summary>Shows a page; what it names without a host belongs to this address.</summary>
    public void Show(string html, Uri from)
    {
        request++;
        address = from;
        var document = new HtmlParser().ParseDocument(html);
        scroll.Content!.DestroyChildren();
        new PageWriter(this, scroll.Content).Write(document.Body!);
        scroll.ToTop();
        foreach (var meta in document.QuerySelectorAll("meta[name=message]")) Message?.Invoke(meta.GetAttribute("content") ?? "");
    }

    Uri? Resolve(string link) => Uri.TryCreate(address, link, out var target) ? target : null;

    bool IsOurs(Uri target) => target.GetLeftPart(UriPartial.Authority) == address!.GetLeftPart(UriPartial.Authority);

    internal void Follow(string link)
    {
        if (Resolve(link) is not { } target) return;
        if (target.Scheme == "message") Message?.Invoke(target.AbsolutePath);
        else if (IsOurs(target)) Load(target, null);
        else if (TextProClick.IsWebAddress(target.AbsoluteUri)) World.Desk.Open(target.AbsoluteUri);
    }

    /// <summary>Forms go only to the service that wrote them.</summary>
    internal void Submit(IElement form, WebForm fields)
    {
        if (Resolve(form.GetAttribute("action") ?? "") is not { } target || !IsOurs(target)) return;
        if (form.GetAttribute("method")?.ToLowerInvariant() == "post") Load(target, fields);
        else Load(new UriBuilder(target) { Query = string.Join('&', fields.Select(f => $"{Uri.EscapeDataString(f.Key)}={Uri.EscapeDataString(f.Value)}")) }.Uri, null);
    }

    /// <summary>Fetches a picture of the page and hands it over, unless the page is gone by then.</summary>
    internal void Fetch(string source, Node place, Action<Sprite> show)
    {
        if (Resolve(source) is not { } target || !IsOurs(target)) return;
        Web.Send(target.AbsoluteUri, null, 15, reply =>
        {
            if (place.Alive() && reply.Success && Sprite.Read(reply.Body) is { } picture) show(picture);
        });
    }
}
