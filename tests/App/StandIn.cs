/*
 * Answers the app's requests over HTTP on the loopback address and keeps in memory what they save.
 * The constructor finds a port, opens the listener and starts a loop that takes one call at a
 * time; the last segment of the address names the operation, and Do turns that and the form fields
 * into the answer. An answer that is a CWResponse goes out encrypted with Aes, for which
 * getEncryptKey hands out the key text. Dispose ends the loop.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Web;
using Kestova.Model;

namespace Kestova.Tests.App;

// Stands in for the service until it lands.
sealed class StandIn : IDisposable
{
    readonly HttpListener door = new();
    public string Address;
    public string KeyText = "kestova-test-key";
    /// <summary>
    /// Made anew on each use, so it follows a changed KeyText.
    /// </summary>
    public EasyAES Aes => new(KeyText, 256, Wire.IvText);
    public List<Account> Users = [];
    public string Name = "", SmsCode = "123456", Phone = "13800000000";
    Dictionary<string, List<LearnData>> places = [];
    Dictionary<string, string> settings = [];
    Dictionary<string, List<TestData>> tests = [];
    Dictionary<string, List<QuizTestHistory>> quiz = [];
    Dictionary<string, int> minutes = [];
    Dictionary<string, string> last = [];

    public StandIn()
    {
        // Port 0 lets the system choose a free one. The block ends before the listener starts,
        // since the port must be given back first.
        using (var free = new TcpListener(IPAddress.Loopback, 0)) { free.Start(); Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}"; }
        door.Prefixes.Add(Address + "/");
        door.Start();
        Users = [new Account { Id = "1" }];
        Task.Run(async () =>
        {
            while (true)
            {
                HttpListenerContext call;
                // Closing the listener makes the wait throw, which is how the loop ends.
                try { call = await door.GetContextAsync(); } catch { return; }
                var name = call.Request.Url!.Segments[^1];
                var text = await new StreamReader(call.Request.InputStream).ReadToEndAsync();
                var form = HttpUtility.ParseQueryString(text);
                string answer;
                // A field that was not sent reads as an empty text. Do runs under the lock, so
                // whoever locks this object sees no half-made change.
                lock (this) answer = Do(name, n => form[n] ?? "");
                var bytes = Encoding.UTF8.GetBytes(answer);
                call.Response.OutputStream.Write(bytes);
                call.Response.Close();
            }
        });
    }

    string Do(string name, Func<string, string> f)
    {
        var id = f("userid");
        // Needs a field that was sent: int.Parse throws on an empty text.
        int N(string n) => int.Parse(f(n));
        long now = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        // Stores a new value at once, so that what is added to the returned list is kept for this
        // user.
        T Get<T>(Dictionary<string, T> d) where T : new() => d.TryGetValue(id, out var v) ? v : d[id] = new();
        LoginResponse Login(string who) { var a = Users.Find(u => u.Id == who)!; return new() { errcode = "0", timestamp = now, active_dev_id = "dev", isNewUser = a.name == "", profile = new() { Id = who, phone = Phone, name = a.name, nickname = a.name } }; }
        // Set lets an arm run several statements. A camp has one place, so saving 3-5-2 replaces
        // the earlier one of camp 3 and also becomes the last place. A test run is replaced by its
        // begin_time, while minutes add up: 2 and then 3 give 5. An unknown operation gets an
        // empty answer, which counts as success below.
        WResponse r = name switch
        {
            "loginWithPhone" => f("type") == "2" && f("code") != SmsCode ? new LoginResponse { errcode = "1004", errmsg = "验证码无效", timestamp = now } : f("type") == "1" && f("password") != "secret88" ? new LoginResponse { errcode = "1008", errmsg = "请用验证码登录", timestamp = now } : Login("1"),
            "loginWithUserID" => Login(id),
            "getLevelList" => new LevelInfoListResponse { errcode = "0", timestamp = now, info = [.. Enumerable.Range(1, 12).Select(i => new LevelStatus { Id = i })], progress = Get(places) },
            "getAccountList" => new GetAccountListResponse { errcode = "0", users = Users },
            "setProfile" => Set(() => { var a = Users.Find(u => u.Id == id)!; (a.name, a.birthday) = (f("name"), f("birthday")); return new SetProfileResponse { info = new() { name = a.name, nickname = a.name, birthday = a.birthday } }; }),
            "getLessonURL" => Set(() => { var p = Get(places); p.RemoveAll(x => x.level_id == N("level_id")); p.Add(new() { level_id = N("level_id"), cur_lesson_id = N("lesson_id"), cur_part_id = N("part_id") }); last[id] = $"{N("level_id")}-{N("lesson_id")}-{N("part_id")}"; return new GetLessonURLResponse(); }),
            "getLastLearnData" => new LastLearnResponse { last_learn_data = last.GetValueOrDefault(id, "0-0-0") },
            "getAccountSettings" => new GetLearnSettingResponse { settings = settings.GetValueOrDefault(id, "{}") },
            "setAccountSettings" => Set(() => { settings[id] = f("settings"); return new(); }),
            "getTestHistory" => new GetTestHistoryResponse { test_list = Get(tests).FindAll(t => t.level_id == N("level_id")) },
            "setTestHistory" => Set(() => { var t = Get(tests); t.RemoveAll(x => x.begin_time == f("begin_time")); t.Add(new() { level_id = N("level_id"), begin_time = f("begin_time"), data = f("data") }); return new(); }),
            "saveQuizTestResult" => Set(() => { Get(quiz).Add(new() { level_id = N("level_id"), lesson_id = N("lesson_id"), score = N("score") }); return new(); }),
            "getQuizTestResult" => new GetQuizTestResultResponse { info = Get(quiz) },
            "saveLearnMinutes" => Set(() => { minutes[id] = minutes.GetValueOrDefault(id) + N("minutes"); return new SaveLearnTimeResponse { total_learn_minutes = minutes[id] }; }),
            "getGrowthData" => new GetGrowthDataResponse { total_learn_minutes = minutes.GetValueOrDefault(id) },
            "getToken" => new GetTokenResponse { info = "token" },
            "picUpload" => new UploadAvatarResponse { pic = "1.png" },
            _ => new(),
        };
        // Comes before the encryption: whoever asks for the key can't read an encrypted answer
        // yet.
        if (name == "getEncryptKey") return Convert.ToBase64String(Encoding.UTF8.GetBytes(KeyText));
        if (r.errcode == "") r.errcode = "0";
        // As object, the answer is written with the properties of its actual type, not just those
        // of WResponse.
        var json = System.Text.Json.JsonSerializer.Serialize<object>(r, Wire.Options);
        return r is CWResponse ? Aes.Encrypt(json) : json;
        static WResponse Set(Func<WResponse> act) => act();
    }

    public void Dispose() => door.Close();
}
