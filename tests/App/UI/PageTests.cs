/*
 * Loads HTML pages into the app's own page view from a small local web server and checks forms,
 * links and messages. The constructor starts the server before anything is loaded, and Serve
 * answers in the background while the test thread moves the stage. What was posted arrives in
 * sent, what the page tells the app in messages, and what should go to the browser in the desk's
 * list.
 */
using System.Net;
using System.Text;
using Kestova.App;

namespace Kestova.Tests.App.UI;

/// <summary>Pages of the service, shown by the app itself.</summary>
public sealed class PageTests : IDisposable
{
    /// <summary>
    /// Each field tests a rule of sending: a hidden value with an escaped character, a required
    /// text, and a radio button and a choice that are preset.
    /// </summary>
    const string Form = """
        <h2>New child</h2>
        <form method="post" action="/create">
          <input type="hidden" name="token" value="t&amp;1">
          <input name="name" placeholder="A name, please" required>
          <label><input type="radio" name="gender" value="0" checked> Boy</label><label><input type="radio" name="gender" value="1"> Girl</label>
          <select name="month"><option value="1">Jan</option><option value="2" selected>Feb</option></select>
          <button>Done</button>
        </form>
        """;

    readonly HttpListener door;
    readonly Desk desk = new();
    readonly Stage stage = new();
    readonly WebPage page = new();
    readonly List<string> messages = [];
    readonly Uri address;
    /// <summary>
    /// Written by the server's task and read by the test. A plain page request leaves it empty, so
    /// text in it means that a form was posted.
    /// </summary>
    string sent = "";

    /// <summary>
    /// Notes addresses instead of opening a browser.
    /// </summary>
    sealed class Desk : Kestova.Engine.Desk
    {
        public List<string> Opened { get; } = [];

        public override bool Open(string address)
        {
            Opened.Add(address);
            return true;
        }
    }

    public PageTests()
    {
        door = Door.Open(out var opened);
        address = new(opened);
        Task.Run(Serve);
        stage.World.Desk = desk;
        stage.Add(AppShell.Build());
        stage.Add(page.Build(0, 0, 900, 1000));
        page.Message += messages.Add;
    }

    /// <summary>
    /// Runs until the door is closed, when the pending wait throws and ends this task, which nobody
    /// awaits.
    /// </summary>
    async Task Serve()
    {
        while (door.IsListening)
        {
            var call = await door.GetContextAsync();
            // Read before answering, so sent is complete by the time the page has its answer.
            sent = await new StreamReader(call.Request.InputStream).ReadToEndAsync();
            // The meta tag named "message" is what the page view raises as its Message event.
            var answer = call.Request.Url!.AbsolutePath == "/create" ? "<head><meta name='message' content='success'></head><p>Done!" : Form;
            call.Response.OutputStream.Write(Encoding.UTF8.GetBytes(answer));
            call.Response.Close();
        }
    }

    public void Dispose() => door.Close();

    [Fact]
    public void A_form_is_filled_in_and_sent_and_its_answer_speaks_to_the_app()
    {
        page.Load(address + "form");
        stage.Await(() => stage.Find("submit") is not null, "the form");
        stage.Run(.1f);
        // The required name is still empty, so nothing is posted and the placeholder serves as the
        // complaint.
        stage.Tap("submit");
        Assert.Equal("A name, please", UIManager.Instance.toastView.Text);
        Assert.Equal("", sent);

        stage.Type("name", "Lily & Tom");
        stage.Tap("gender 1/tick");
        stage.Tap("submit");
        stage.Await(() => messages.Count > 0, "the answer");
        Assert.Equal(["success"], messages);
        // Fields go in page order. "t&amp;1" is first decoded to "t&1" and then encoded as
        // "t%261"; in the name, spaces become "+".
        Assert.Equal("token=t%261&name=Lily+%26+Tom&gender=1&month=2", sent);
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void What_was_filled_in_stays_when_it_could_not_be_sent()
    {
        page.Load(address + "form");
        stage.Await(() => stage.Find("submit") is not null, "the form");
        stage.Run(.1f);
        stage.Type("name", "Lily");
        // Closed only after the form has come, so that sending alone fails.
        door.Close();
        stage.Tap("submit");
        stage.Await(() => UIManager.Instance.toastView.Text != "", "the bad news");
        Assert.Equal("Lily", stage["name/text"].Get<InputField>()!.Text);
    }

    [Fact]
    public void Links_stay_here_or_go_to_the_browser_but_nowhere_else()
    {
        // Web links go to the desk, and "message:" passes its remainder to the app. The file and
        // script links must leave no trace in either list.
        foreach (var link in new[] { "https://example.com/a", "file:///etc/passwd", "javascript:alert(1)", "message:close" })
        {
            page.Show($"<p><a href=\"{link}\">{new string('x', 20)}</a></p>", address);
            stage.Frame();
            // Taps slightly inside the text's corner, where the twenty letters of the link are.
            stage.Tap(stage["WebPage/content/text"].FromHere(stage["WebPage/content/text"].Corner + new Vector2(60, 20)));
        }
        Assert.Equal(["https://example.com/a"], desk.Opened);
        Assert.Equal(["close"], messages);
    }
}
