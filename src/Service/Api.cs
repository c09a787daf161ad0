/*
 * Answers the app's web calls. Map routes the name in an address to Answer, which looks it up in
 * one of two tables, reads the form, runs the endpoint and writes its response. ForChild wraps the
 * endpoints that act for a child, so that the child is identified before the work starts. An
 * endpoint reports failure by throwing, and Answer turns that into a response through Explain. The
 * tables are filled in the constructor and only read afterwards.
 */
using System.Security.Cryptography;
using Kestova.Model;
using Microsoft.Data.Sqlite;

namespace Kestova.Service;

/// <summary>The web API: one table of endpoints, and the form in which they answer.</summary>
sealed class Api
{
    /// <summary>
    /// An endpoint gives a response or throws. Answer sets errcode to "0" after it returns, so a
    /// code that an endpoint wrote itself would be lost.
    /// </summary>
    delegate Task<WResponse> Endpoint(Fields fields);

    /// <summary>
    /// Answer checks the name alone, so refusals of these endpoints go out encrypted too. The set
    /// covers answers only; SendAppLog decrypts its own incoming fields.
    /// </summary>
    static readonly HashSet<string> encrypted = ["loginWithPhone", "loginWithUserID", "getLevelList", "loginWithWeixin", "bindWeixinPhone"];

    const int LogEntriesKept = 5000;

    readonly Store store;
    readonly ServiceOptions options;
    readonly string keyText;
    readonly EasyAES aes;
    readonly Dictionary<string, Endpoint> main, mini;

    public Api(Store store, ServiceOptions options, string keyText)
    {
        (this.store, this.options, this.keyText) = (store, options, keyText);
        aes = new(keyText, 256, options.IvText);
        var accounts = new Accounts(store, options.TextMessages);
        Endpoint notAvailable = _ => throw Refusal.NotAvailable;
        // The keys are the names that callers put in the address, compared with case, so their
        // spelling is part of the protocol, odd or not.
        main = new()
        {
            ["getHardwardTypeList"] = _ => Task.FromResult<WResponse>(new GetHardwareTypeListResponse { info = [new() { Id = "1", type = "Android_Phone" }, new() { Id = "2", type = "Android_Pad" }] }),
            ["sendSms"] = accounts.SendSms,
            ["loginWithPhone"] = accounts.LoginWithPhone,
            ["loginWithUserID"] = ForChild(Accounts.LoginWithUserId),
            ["changePwd"] = accounts.ChangePassword,
            ["setProfile"] = ForChild(Accounts.SetProfile),
            ["setLoginMode"] = ForChild(Accounts.SetLoginMode),
            ["getAccountList"] = ForChild(Accounts.GetAccountList),
            ["createAuxilliaryAccount"] = ForChild(Accounts.CreateAuxiliary),
            ["uploadStoreInfo"] = ForChild(Accounts.UploadStoreInfo),
            ["getToken"] = fields => store.Do(db => Accounts.GetToken(db, fields)),
            ["removeUser"] = accounts.RemoveUser,
            ["picUpload"] = ForChild(Pictures.UploadAvatar),
            ["sendReport"] = ForChild(Pictures.SendReport),

            ["getLevelList"] = ForChild(Learning.GetLevelList),
            ["getLessonList"] = ForChild(GetLessonList),
            ["getLessonURL"] = ForChild(Learning.GetLessonUrl),
            ["getLastLearnData"] = ForChild(Learning.GetLastLearnData),
            ["saveQuizTestResult"] = ForChild(Learning.SaveQuizTestResult),
            ["getQuizTestResult"] = ForChild(Learning.GetQuizTestResult),
            ["getLearnList"] = ForChild(Learning.GetLearnList),
            ["getPointHistory"] = ForChild(Learning.GetPointHistory),
            ["getShareInfo"] = ForChild(Learning.GetShareInfo),
            ["saveShareContent"] = ForChild(Learning.SaveShareContent),
            ["getAccountSettings"] = ForChild(Learning.GetAccountSettings),
            ["setAccountSettings"] = ForChild(Learning.SetAccountSettings),
            ["getLessonPartMode"] = ForChild(Learning.GetLessonPartMode),
            ["setLessonPartMode"] = ForChild(Learning.SetLessonPartMode),
            ["saveLearnMinutes"] = ForChild(Learning.SaveLearnMinutes),
            ["getGrowthData"] = ForChild(Learning.GetGrowthData),
            ["getTestHistory"] = ForChild(Learning.GetTestHistory),
            ["setTestHistory"] = ForChild(Learning.SetTestHistory),

            ["getConfig"] = fields => Task.FromResult(GetConfig(fields)),
            ["sendAppLog"] = SendAppLog,
            ["netErrorLog"] = fields => Log(fields, _ => "", fields.Text("data", 20_000)),
            ["loginWithWeixin"] = notAvailable,
            ["bindWeixinPhone"] = notAvailable,
            ["setWechatBind"] = notAvailable,
            ["resetWechatBind"] = notAvailable,
        };
        var extras = new Extras(options.Content);
        mini = new()
        {
            ["getLearnCategories"] = ForChild(extras.GetLearnCategories),
            ["getLearnContents"] = ForChild(extras.GetLearnContents),
            ["saveLearnHistory"] = ForChild(extras.SaveLearnHistory),
        };
    }

    /// <summary>
    /// Identification and work run in one store.Do, on the same Db. Identify is evaluated as an
    /// argument, so when it throws the work never starts.
    /// </summary>
    Endpoint ForChild(Func<Db, Child, Fields, WResponse> work) => fields => store.Do(db => work(db, Accounts.Identify(db, fields), fields));

    public void Map(IEndpointRouteBuilder app)
    {
        app.MapGet("/Api3/getEncryptKey", context => context.Response.WriteAsync(Convert.ToBase64String(System.Text.Encoding.UTF8.GetBytes(keyText))));
        app.MapGet("/Api3/getHardwardTypeList", context => Answer(context, main, "getHardwardTypeList"));
        app.MapPost("/Api3/{name}", context => Answer(context, main, (string)context.GetRouteValue("name")!));
        app.MapPost("/WechatMini_Api/{name}", context => Answer(context, mini, (string)context.GetRouteValue("name")!));
    }

    // Errors too are answers with status 200: the app shows the body of any other to the parent.
    async Task Answer(HttpContext context, Dictionary<string, Endpoint> endpoints, string name)
    {
        WResponse answer;
        // Whatever lookup, reading or endpoint throws becomes an answer, unless the caller has
        // gone: then the filter lets the exception pass, as nobody is left to read a reply.
        try
        {
            if (!endpoints.TryGetValue(name, out var endpoint)) throw Refusal.NotAvailable;
            answer = await endpoint(await ReadFields(context));
            answer.errcode = "0";
        }
        catch (Exception e) when (!context.RequestAborted.IsCancellationRequested)
        {
            var refusal = Explain(name, e);
            answer = new CWResponse { type = refusal.Field, errcode = refusal.Code, errmsg = refusal.Message };
        }
        // Stamped after the try, so that refusals carry the time as well, and before the text is
        // written, which would otherwise lack it.
        if (answer is CWResponse stamped) stamped.timestamp = options.Clock.GetUtcNow().ToUnixTimeSeconds();
        var text = Wire.Write(answer);
        var isHidden = encrypted.Contains(name);
        context.Response.ContentType = isHidden ? "text/plain; charset=utf-8" : "application/json; charset=utf-8";
        await context.Response.WriteAsync(isHidden ? aes.Encrypt(text) : text);
    }

    // What the caller did wrong is no fault of ours; anything else is one for the log.
    public Refusal Explain(string name, Exception e)
    {
        const int full = 13, linuxFull = 28, windowsFull = 112;
        if (e is Refusal refusal) return refusal;
        if (e is InvalidDataException or BadHttpRequestException) return Refusal.BadField("");
        options.Log($"{name}: {e}");
        // The low 16 bits of HResult hold the system's error number: on Windows 0x80070070 &
        // 0xFFFF is 0x70, or 112, a full disk. SQLite has its own code for that, 13. Either way
        // the caller is told NoRoom instead of Failed, and the log has it already.
        return e is SqliteException { SqliteErrorCode: full } || (e is IOException && (e.HResult & 0xFFFF) is linuxFull or windowsFull) ? Refusal.NoRoom : Refusal.Failed;
    }

    public async Task<Fields> ReadFields(HttpContext context)
    {
        // Used twice: with the texts alone, for the check by which Forms.Read can identify the
        // child, then with the files too. Each use reads the clock anew.
        Fields Of(IFormCollection texts, List<SentFile> files) => new(texts, files, $"http://{context.Request.Host}", options.Clock.GetLocalNow());
        var (texts, files) = await Forms.Read(context.Request, texts => store.Do(db => Accounts.Identify(db, Of(texts, []))));
        return Of(texts, files);
    }

    WResponse GetLessonList(Db db, Child child, Fields fields)
    {
        var level = fields.Level;
        // Each number up to LessonCount is listed, written or not: without content, lesson 7 of
        // level 3 is still "3-7", labelled "Lesson 7" with the book picture.
        return new GetLessonInfoResponse
        {
            lessons = [.. Enumerable.Range(1, LearnData.LessonCount).Select(lesson =>
            {
                var written = options.Content?.Lesson(level, lesson);
                return new LessonInfo { Id = $"{level}-{lesson}", lesson_id = lesson, label = written?.Title ?? $"Lesson {lesson}", avatar_url = Pictures.Address(fields.Host, written?.Emoji ?? "📖") };
            })],
        };
    }

    static WResponse GetConfig(Fields fields)
    {
        var about = fields.Text("param");
        if (about == "system") return new GetConfigResponse { info = new() { company = "Kestova", point_for_share = Course.SharePoints } };
        return new GetTermConfigResponse { info = Pages.Terms(about) ?? throw Refusal.BadField("param") };
    }

    Task<WResponse> SendAppLog(Fields fields)
    {
        string Plain(string name)
        {
            try
            {
                // A text that cannot be decrypted is the sender's doing. Left alone, these
                // exceptions would reach Explain as unknown ones, be logged and be answered as
                // Failed; BadField names the field instead.
                return aes.Decrypt(fields.Text(name, 40_000));
            }
            catch (Exception e) when (e is FormatException or CryptographicException)
            {
                throw Refusal.BadField(name);
            }
        }
        return Log(fields, Plain, Plain("data"));
    }

    Task<WResponse> Log(Fields fields, Func<string, string> read, string data) => store.Do(db =>
    {
        // The holes are evaluated before Execute runs, so a field that read refuses leaves no row
        // behind.
        db.Execute($"""
            INSERT INTO app_log (time, level, data, userid, device, os, app_version)
            VALUES ({fields.TimeText}, {read("level")}, {data}, {read("userid")}, {read("device")}, {read("os")}, {read("app_version")})
            """);
        // Must follow the insert on the same Db, since last_insert_rowid belongs to the
        // connection. After row 5003 it removes ids up to 3 and keeps 4 to 5003, which is 5000
        // entries.
        db.Execute($"DELETE FROM app_log WHERE id <= last_insert_rowid() - {LogEntriesKept}");
        return new WResponse();
    });
}
