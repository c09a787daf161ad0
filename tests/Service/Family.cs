/*
 * Starts a real LocalService in a temporary folder and speaks to it over HTTP on behalf of tests.
 * TestService owns the folder, the clock and the inbox, while Caller is an immutable identity that
 * posts forms and checks the answers. Signing in runs in a circle: sendSms makes the service call
 * Send, Send puts the code into Inbox, and NewCode takes it from there for loginWithPhone.
 * InitializeAsync must have run before Url or a Caller is used, and DisposeAsync deletes the
 * folder. Folder, clock and inbox outlast a Restart.
 */
using System.Text;
using System.Text.RegularExpressions;
using Kestova.Model;
using Kestova.Service;

namespace Kestova.Tests;

/// <summary>The real service in a folder of its own, with a clock that can be moved and a phone that can be read.</summary>
public sealed partial class TestService : IAsyncLifetime, ITextMessages
{
    sealed class MovableClock : TimeProvider
    {
        /// <summary>
        /// Added to the time whether the clock runs or stands, so Later works in both cases.
        /// </summary>
        public TimeSpan Ahead;
        /// <summary>
        /// Null while the clock follows the machine.
        /// </summary>
        public DateTimeOffset? Stopped;
        /// <summary>
        /// Just the time of day is moved; timers and timestamps from the base class still follow
        /// the machine.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => (Stopped ?? base.GetUtcNow()) + Ahead;
    }

    readonly MovableClock clock = new();
    LocalService service = null!;
    int phones;

    public string Folder { get; } = Directory.CreateTempSubdirectory("kestova-service").FullName;
    public IContentSource? Content { get; init; }
    public IMediaSource? Media { get; init; }
    /// <summary>
    /// The latest code for each phone; a newer message replaces the older one.
    /// </summary>
    public Dictionary<string, string> Inbox { get; } = [];
    public List<string> Faults { get; } = [];
    public string Url => service.Url;
    /// <summary>
    /// Made anew at each read, so it has the present address. A Caller kept across a Restart still
    /// holds the address from before.
    /// </summary>
    public Caller Anyone => new(Url);
    public long Seconds => clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Who may ask the speech address, and what that does instead of listening.</summary>
    public SpeechAccount Speech => account with { Host = new Uri(Url).Authority };
    /// <summary>
    /// Replaced at each start, so read it again after a Restart.
    /// </summary>
    public SpeechTrial Trial { get; private set; } = new();

    /// <summary>
    /// Kept for the whole life of this object, so a restarted service gets the same account. Its
    /// host is filled in by Speech, since Url is known only after the start.
    /// </summary>
    readonly SpeechAccount account = SpeechAccount.New();

    public async Task InitializeAsync()
    {
        var options = Options();
        Trial = options.SpeechTrial;
        service = await LocalService.Start(options);
    }

    /// <summary>
    /// Built anew for each start, but from members that stay, so a restarted service finds its old
    /// data and the moved clock.
    /// </summary>
    ServiceOptions Options() => new()
    {
        DataFolder = Folder,
        TextMessages = this,
        Content = Content,
        Media = Media,
        Pictures = Assets.Module("@lobehub/fluent-emoji-3d/assets"),
        Clock = clock,
        Hearing = Kestova.Hearing.Ear.FolderIn(Assets.Module("")),
        Speech = account,
        Log = Faults.Add,
    };

    public async Task DisposeAsync()
    {
        // The service must have let go of its files before the folder is deleted.
        await service.Stop();
        Directory.Delete(Folder, true);
    }

    public async Task Restart()
    {
        await service.Stop();
        await InitializeAsync();
    }

    /// <summary>
    /// Steps add up, and a negative one sets the clock back.
    /// </summary>
    public void Later(TimeSpan time) => clock.Ahead += time;

    /// <summary>From now on only <see cref="Later"/> moves it, however slow the machine is.</summary>
    public void StopClock() => clock.Stopped ??= DateTimeOffset.UtcNow;

    void ITextMessages.Send(string phone, string text)
    {
        // The service calls this while it handles requests, possibly several at once, hence the
        // lock. A text without six digits in a row is stored as an empty code.
        lock (Inbox) Inbox[phone] = Digits().Match(text).Value;
    }

    [GeneratedRegex(@"\d{6}")]
    private static partial Regex Digits();

    /// <summary>
    /// The first is 13800000001. The counter belongs to this instance, so two services can hand out
    /// the same number.
    /// </summary>
    public string NewPhone() => $"138{Interlocked.Increment(ref phones):D8}";

    /// <summary>
    /// Relies on the service calling Send before it answers sendSms, as the inbox is read straight
    /// after the answer. A refusal, such as 1009, fails the test here.
    /// </summary>
    public async Task<string> NewCode(string phone)
    {
        Assert.Equal("0", (await Anyone.Post<SendSMSResponse>("sendSms", ("phone", phone), ("type", 2))).errcode);
        lock (Inbox) return Inbox[phone];
    }

    /// <summary>
    /// The code is requested for phone, while the login may write the same number differently
    /// through written.
    /// </summary>
    public async Task<LoginResponse> SignIn(string phone, string? written = null) =>
        await Anyone.Post<LoginResponse>("loginWithPhone", ("phone", written ?? phone), ("type", 2), ("password", ""), ("code", await NewCode(phone)));

    /// <summary>A new family that is signed in; requests speak for its first child.</summary>
    public async Task<Caller> Family()
    {
        var user = await SignIn(NewPhone());
        Assert.Equal("0", user.errcode);
        return new(Url, user.profile.Id, user.active_dev_id, user.profile.phone);
    }
}

/// <summary>Sends requests as the app does, with the child's identity in front when there is one.</summary>
public sealed record Caller(string Url, string Id = "", string Session = "", string Phone = "")
{
    /// <summary>
    /// Shared by all callers so that connections are reused, and without a proxy, which could come
    /// between the tests and the local service.
    /// </summary>
    static readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });
    /// <summary>
    /// Requests whose answer must be decrypted before it is read; their fields are still sent as
    /// plain text.
    /// </summary>
    static readonly HashSet<string> encrypted = ["loginWithPhone", "loginWithUserID", "getLevelList"];

    public async Task<T> Post<T>(string name, params (string Name, object Value)[] fields) where T : WResponse
    {
        // The three learning requests live under an address of their own, the others under Api3.
        var family = name is "getLearnCategories" or "getLearnContents" or "saveLearnHistory" ? "WechatMini_Api" : "Api3";
        (string, object)[] identity = Id == "" ? [] : [("userid", Id), ("active_dev_id", Session)];
        // The identity goes in front of the fields. Without an Id neither userid nor active_dev_id
        // is sent at all.
        var form = new FormUrlEncodedContent(identity.Concat(fields).Select(f => KeyValuePair.Create(f.Item1, f.Item2.ToString())));
        return await Read<T>(await http.PostAsync($"{Url}/{family}/{name}", form), encrypted.Contains(name));
    }

    public async Task<T> Upload<T>(string name, string part, byte[][] files, params (string Name, object Value)[] fields) where T : WResponse
    {
        var form = new MultipartFormDataContent { { new StringContent(Id), "userid" }, { new StringContent(Session), "active_dev_id" } };
        foreach (var (field, value) in fields) form.Add(new StringContent(value.ToString()!), field);
        // The file name climbs out of its folder, so a service that built a path from it would
        // write to the wrong place.
        foreach (var file in files) form.Add(new ByteArrayContent(file), part, "../../photo.png");
        return await Read<T>(await http.PostAsync($"{Url}/Api3/{name}", form), false);
    }

    public Task<HttpResponseMessage> Get(string path, params (string Name, string Value)[] headers) => Send(HttpMethod.Get, path, null, headers);

    public Task<HttpResponseMessage> Send(HttpMethod method, string path, HttpContent? body, params (string Name, string Value)[] headers)
    {
        // Answers can hold full addresses, which are used as they are; a bare path gets Url in
        // front.
        var request = new HttpRequestMessage(method, path.StartsWith("http") ? path : Url + path) { Content = body };
        // Added without validation, so that tests can send values as they stand. Headers of the
        // body, such as Content-Type, are not accepted here and must be set on the body itself.
        foreach (var (name, value) in headers) request.Headers.TryAddWithoutValidation(name, value);
        return http.SendAsync(request);
    }

    /// <summary>
    /// Asked for again at each encrypted answer, so the key belongs to the service now at Url. It
    /// comes as Base64 of the key's text.
    /// </summary>
    public async Task<EasyAES> Cipher() =>
        new(Encoding.UTF8.GetString(Convert.FromBase64String(await http.GetStringAsync(Url + "/Api3/getEncryptKey"))), 256, Wire.IvText);

    async Task<T> Read<T>(HttpResponseMessage answer, bool isEncrypted) where T : WResponse
    {
        // A request the service refuses must still arrive with a success status and say so in
        // errcode; another status fails the test here.
        answer.EnsureSuccessStatusCode();
        var text = await answer.Content.ReadAsStringAsync();
        var read = Wire.Read<T>(isEncrypted ? (await Cipher()).Decrypt(text) : text);
        // Whatever goes wrong, the parent gets a text to read.
        Assert.NotEqual(read.errcode == "0", read.errmsg != "");
        return read;
    }

    /// <summary>Posts and gives the answer's code alone.</summary>
    public async Task<string> Code(string name, params (string Name, object Value)[] fields) => (await Post<CWResponse>(name, fields)).errcode;
}
