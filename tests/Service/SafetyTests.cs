/*
 * Checks who may do what by sending requests to a running service and comparing the error codes.
 * One TestService serves the whole class, so its clock, inbox and faults carry over from test to
 * test; tests therefore take new phones and families and do not expect an empty service. In these
 * tests 0 is success, 1001 stands for input that makes no sense, 1002 for a missing right, 1003
 * for a wrong password, 1004 for a code that does not count, 1008 for a login with no password to
 * compare, and 1009 for having to wait. The test of the full disk opens a Store directly.
 */
using System.Net;
using Kestova.Model;
using Kestova.Service;
using Microsoft.Data.Sqlite;

namespace Kestova.Tests;

/// <summary>Who may do what: codes, passwords, foreign families and foreign pages.</summary>
public sealed class SafetyTests(TestService service) : IClassFixture<TestService>
{
    /// <summary>
    /// Type 2 signs in by code; type 1, used further down, signs in by password.
    /// </summary>
    Task<string> LogIn(string phone, string code) => service.Anyone.Code("loginWithPhone", ("phone", phone), ("type", 2), ("code", code));

    [Fact]
    public async Task A_code_is_good_for_its_phone_once()
    {
        var (mine, yours) = (service.NewPhone(), service.NewPhone());
        var code = await service.NewCode(mine);
        // The other phone has a code waiting too, so the refusal on the next line comes from the
        // code being foreign and not from there being none.
        await service.NewCode(yours);
        Assert.NotEqual("0", await LogIn(yours, code));
        Assert.NotEqual("0", await LogIn(mine, ""));
        // A code such as 482913 is sent as ４82913, with its first digit in full width and blanks
        // around it, and must still be accepted. The two failed logins before it have not used it
        // up.
        Assert.Equal("0", await LogIn(mine, $" {(char)(code[0] - '0' + '０')}{code[1..]} "));
        // The same code that has just worked is refused the second time.
        Assert.Equal("1004", await LogIn(mine, code));
        Assert.Equal("1004", await service.Anyone.Code("changePwd", ("phone", yours), ("password", "password1"), ("code", code)));
    }

    [Fact]
    public async Task A_code_lasts_five_minutes_whoever_asks_for_others()
    {
        // With the clock standing, the time the test itself takes does not eat into the narrow
        // margins around five minutes. It stays stopped for the tests that follow on this service.
        service.StopClock();
        var phone = service.NewPhone();
        var code = await service.NewCode(phone);
        service.Later(TimeSpan.FromMinutes(4.9));
        // Together with the first code this makes five messages to the phone, all within five
        // minutes.
        for (var i = 0; i < 4; i++) await service.NewCode(phone);
        // A request that took long comes from a moment ago.
        service.Later(TimeSpan.FromSeconds(-1));
        // A request from another phone, dated a second earlier, must neither drop this phone's
        // codes nor forget its count. Both are checked next: the sixth message is refused, and the
        // first code still works at 4.9 minutes.
        await service.NewCode(service.NewPhone());
        service.Later(TimeSpan.FromSeconds(1));
        Assert.Equal("1009", await service.Anyone.Code("sendSms", ("phone", phone), ("type", 2)));
        Assert.Equal("0", await LogIn(phone, code));

        // The clock has not moved since the refusal, so it is the successful sign-in that lets the
        // phone ask again.
        code = await service.NewCode(phone);
        service.Later(TimeSpan.FromMinutes(5.1));
        // At 5.1 minutes the code is too old, although nobody has used it.
        Assert.Equal("1004", await LogIn(phone, code));
        await service.NewCode(phone);
    }

    /// <summary>
    /// Type 1 guesses at a password and type 2 at a code, each with its own answer for a wrong
    /// guess.
    /// </summary>
    [Theory, InlineData(1, "1003"), InlineData(2, "1004")]
    public async Task Guesses_at_a_phone_number_wait_longer_and_longer(int type, string wrong)
    {
        var family = await service.Family();
        // Sets a password, so that type 1 has a right answer to be kept waiting.
        await family.Post<WResponse>("changePwd", ("password", "password1"), ("phone", family.Phone));
        // Sends the secret both as password and as code; the type decides which of them counts.
        async Task<string> Try(string secret) => await service.Anyone.Code("loginWithPhone", ("phone", family.Phone), ("type", type), ("password", secret), ("code", secret));
        var right = type == 1 ? "password1" : await service.NewCode(family.Phone);

        var answers = await Task.WhenAll(Enumerable.Range(0, 30).Select(_ => Try("guess")));
        // All thirty guesses arrive together, yet five are examined and the rest must wait.
        // Counting after the check instead of with it would let more through.
        Assert.Equal((5, 25), (answers.Count(a => a == wrong), answers.Count(a => a == "1009")));
        // Neither a new code nor the right one opens the door meanwhile.
        if (type == 2) right = await service.NewCode(family.Phone);
        Assert.Equal("1009", await Try(right));
        service.Later(TimeSpan.FromMinutes(1.1));
        // After 1.1 minutes one more guess is examined, and as it is wrong a new wait begins.
        Assert.Equal(wrong, await Try("guess"));
        service.Later(TimeSpan.FromMinutes(1.1));
        // Again 1.1 minutes later the door is still shut, so the second wait is longer than the
        // first. At 2.1 minutes after that guess, below, the right secret is accepted.
        Assert.Equal("1009", await Try(right));
        service.Later(TimeSpan.FromMinutes(1));
        Assert.Equal("0", await Try(right));
        // Success clears the count: the next wrong guess is examined again and not told to wait.
        // With type 2 the code has been used, so this is asked for passwords alone.
        if (type == 1) Assert.Equal(wrong, await Try("guess"));
    }

    [Fact]
    public async Task A_clock_that_is_put_right_locks_nobody_out_and_makes_no_code_last()
    {
        var phone = service.NewPhone();
        var wrong = TimeSpan.FromDays(3000);
        service.Later(wrong);
        // Leaves twenty sign-ins dated 3000 days ahead; once the clock is put back, a new one must
        // still work beside them.
        for (var i = 0; i < 20; i++) await service.SignIn(phone);
        var code = await service.NewCode(phone);
        // Five wrong guesses are enough to make the phone wait, and that wait is dated in the
        // future too.
        for (var i = 0; i < 5; i++) await LogIn(phone, "wrong");
        service.Later(-wrong);
        // 1004 and not 1009: the wait from the future no longer holds, but neither does the code,
        // which would otherwise last for 3000 days.
        Assert.Equal("1004", await LogIn(phone, code));
        var user = await service.SignIn(phone);
        Assert.Equal("0", await new Caller(service.Url, user.profile.Id, user.active_dev_id).Code("getPointHistory"));
    }

    [Fact]
    public async Task A_code_sent_at_the_same_moment_twice_signs_in_once()
    {
        var phone = service.NewPhone();
        var code = await service.NewCode(phone);
        // The five logins run at once, so looking up the code and using it up must be one step;
        // otherwise two could both succeed.
        var answers = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => LogIn(phone, code)));
        Assert.Single(answers, "0");
    }

    [Fact]
    public async Task A_password_is_set_by_message_or_by_who_is_signed_in()
    {
        Task<string> LogInWith(string phone, string password) => service.Anyone.Code("loginWithPhone", ("phone", phone), ("type", 1), ("password", password));
        // A phone the service does not know.
        Assert.Equal("1008", await LogInWith(service.NewPhone(), "password1"));
        var family = await service.Family();
        // This family exists but has set no password; an empty one must not count as a match.
        Assert.Equal("1008", await LogInWith(family.Phone, ""));

        // Whoever is signed in may change the password without a code.
        Assert.Equal("0", await family.Code("changePwd", ("password", "password1"), ("phone", family.Phone)));
        Assert.Equal("0", await LogInWith(family.Phone, "password1"));
        Assert.Equal("1003", await LogInWith(family.Phone, "password2"));
        Assert.Equal("1001", await family.Code("changePwd", ("password", "short"), ("phone", family.Phone)));
        Assert.Equal("1002", await service.Anyone.Code("changePwd", ("password", "password2"), ("phone", family.Phone)));
        // Being signed in is not enough: the phone must belong to the same family.
        Assert.Equal("1002", await (await service.Family()).Code("changePwd", ("password", "password2"), ("phone", family.Phone)));

        // Whoever had the old password is signed out.
        Assert.Equal("0", await service.Anyone.Code("changePwd", ("password", "password2"), ("phone", family.Phone), ("code", await service.NewCode(family.Phone))));
        // The password set by message works at once, and below the session from before the change
        // is refused.
        Assert.Equal("0", await LogInWith(family.Phone, "password2"));
        Assert.Equal("1002", await family.Code("getPointHistory"));
    }

    [Fact]
    public async Task Removal_needs_a_fresh_token_and_a_code_and_takes_everything()
    {
        var family = await service.Family();
        // Gives the family something to lose, so that the check for zero points at the end has a
        // meaning.
        await family.Post<WResponse>("saveQuizTestResult", ("level_id", 1), ("lesson_id", 1), ("part_id", 8), ("type", 1), ("score", 1000));
        // Asks for a new code at each try, so that a refusal comes from the token or the device
        // and not from a used code.
        async Task<string> Remove(string token, string hardware = "device") =>
            await service.Anyone.Code("removeUser", ("hardware", hardware), ("token", token), ("phone", family.Phone), ("code", await service.NewCode(family.Phone)));
        var token = (await service.Anyone.Post<GetTokenResponse>("getToken", ("hardward", "device"))).info;

        Assert.Equal("1002", await Remove(""));
        // The token holds just for the device name with which it was requested.
        Assert.Equal("1002", await Remove(token, "another device"));
        // A good token without a code is refused with another answer, 1004.
        Assert.Equal("1004", await service.Anyone.Code("removeUser", ("hardware", "device"), ("token", token), ("phone", family.Phone)));
        // The three refused tries must not have removed or signed out the family.
        Assert.Equal("0", await family.Code("getPointHistory"));
        Assert.Equal("0", await Remove(token));
        Assert.Equal("1002", await family.Code("getPointHistory"));
        // The token has been used, so it is refused even with a new code.
        Assert.Equal("1002", await Remove(token));

        var anew = await service.SignIn(family.Phone);
        Assert.Equal((true, 0), (anew.isNewUser, anew.profile.point));
        // The old Id must not be given out again, or requests that still carry it would point at
        // the new family.
        Assert.NotEqual(family.Id, anew.profile.Id);
    }

    /// <summary>
    /// Turns type=0&amp;level_id=1 into pairs without unescaping, so values cannot hold &amp; or a
    /// second =. Empty entries are dropped, so empty text gives no fields at all.
    /// </summary>
    static (string, object)[] Form(string fields) => [.. fields.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(f => f.Split('=')).Select(f => (f[0], (object)f[1]))];

    /// <summary>
    /// Requests that speak for a child, each with fields that the service accepts. A new request of
    /// this kind belongs in this list to be covered by the test below.
    /// </summary>
    public static TheoryData<string, string> ForChildren => new()
    {
        { "loginWithUserID", "" },
        { "getLevelList", "purchase_level=0" },
        { "setProfile", "name=x&nickname=x&gender=0&birthday=2019-01-01" },
        { "setLoginMode", "login_mode=1" },
        { "getAccountList", "" },
        { "getLessonURL", "level_id=1&lesson_id=1&part_id=1&kind=0&learn_id=0" },
        { "getLessonList", "level_id=1" },
        { "saveQuizTestResult", "level_id=1&lesson_id=1&part_id=1&type=1&score=1" },
        { "getQuizTestResult", "type=1&level_id=1" },
        { "getLearnList", "type=0" },
        { "getPointHistory", "" },
        { "getLastLearnData", "" },
        { "getShareInfo", "kind=0" },
        { "saveShareContent", "level_id=1&lesson_id=1&part_id=1&kind=0" },
        { "getAccountSettings", "" },
        { "setAccountSettings", "settings={}" },
        { "getLessonPartMode", "level_id=1&lesson_id=1" },
        { "setLessonPartMode", "level_id=1&lesson_id=1&learn_partMode=0" },
        { "saveLearnMinutes", "date=2026-12-18&minutes=1" },
        { "getGrowthData", "" },
        { "getTestHistory", "level_id=1" },
        { "setTestHistory", "level_id=1&data=x&begin_time=2026-12-18 10:00:00" },
        { "uploadStoreInfo", "store_id=1" },
        { "sendReport", "content=x&isnew=1" },
        { "getLearnCategories", "kind=1&level_id=5" },
        { "getLearnContents", "kind=1&pb_type=0&level_id=5&lesson_id=25" },
        { "saveLearnHistory", "kind=1&pb_type=0&level_id=5&lesson_id=25&content_id=5-flash-25-1" },
    };

    [Theory]
    [MemberData(nameof(ForChildren))]
    public async Task Nobody_speaks_for_another_family(string name, string fields)
    {
        var (mine, yours) = (await service.Family(), await service.Family());
        var sent = Form(fields);
        // Must succeed first: it shows that the fields are good, so the refusals that follow come
        // from the identity alone.
        Assert.Equal("0", await mine.Code(name, sent));
        Assert.Equal("1002", await (mine with { Id = yours.Id }).Code(name, sent));
        // Both halves are tried, a foreign Id with the own session and the own Id with a foreign
        // session, because they must belong together.
        Assert.Equal("1002", await (mine with { Session = yours.Session }).Code(name, sent));
        Assert.Equal("1002", await (mine with { Id = $"{mine.Id} OR 1=1" }).Code(name, sent));
        // The identity is right here, but a foreign phone among the fields must still be refused.
        Assert.Equal("1002", await mine.Code(name, [.. sent, ("phone", yours.Phone)]));
    }

    /// <summary>
    /// Each line has one value out of place, such as level 13, 30 February, a list where settings
    /// must be an object, or a name made of blanks.
    /// </summary>
    [Theory]
    [InlineData("getLessonURL", "level_id=13&lesson_id=1&part_id=1")]
    [InlineData("getLessonURL", "level_id=1&lesson_id=../../etc&part_id=1")]
    [InlineData("saveQuizTestResult", "level_id=1&lesson_id=1&part_id=1&type=1&score=1e9")]
    [InlineData("saveLearnMinutes", "date=2026-02-30&minutes=1")]
    [InlineData("saveLearnMinutes", "date=2026-02-20&minutes=-5")]
    [InlineData("setTestHistory", "level_id=1&data=x&begin_time=yesterday")]
    [InlineData("setAccountSettings", "settings=[1,2]")]
    [InlineData("setProfile", "name=  &nickname=x&gender=0&birthday=2019-01-01")]
    [InlineData("sendSms", "phone=0; DELETE FROM login")]
    public async Task Nonsense_is_refused_and_changes_nothing(string name, string fields)
    {
        var child = await service.Family();
        Assert.Equal("1001", await child.Code(name, Form(fields)));
        // The family is new, so an empty history and 0-0-0 for level, lesson and part mean that
        // nothing was written.
        Assert.Empty((await child.Post<GetLearnHistoryResponse>("getLearnList", ("type", 0))).info);
        Assert.Equal("0-0-0", (await child.Post<LastLearnResponse>("getLastLearnData")).last_learn_data);
    }

    [Theory]
    [InlineData("multipart/form-data; boundary=x", "--x\r\nContent-Disposition: form-data; name=\"phone\"\r\n\r\n138")]
    [InlineData("multipart/form-data; boundary=x", "nonsense")]
    [InlineData("multipart/form-data", "phone=13800138000")]
    [InlineData("application/x-www-form-urlencoded; charset=utf-7", "phone=13800138000")]
    public async Task A_broken_form_is_the_senders_fault(string type, string form)
    {
        var body = new StringContent(form);
        // StringContent brings a Content-Type of its own, which must go first. The new one is
        // added without validation, so that it reaches the service unchanged.
        body.Headers.Remove("Content-Type");
        body.Headers.TryAddWithoutValidation("Content-Type", type);
        Assert.Contains("\"errcode\":\"1001\"", await (await service.Anyone.Send(HttpMethod.Post, "/Api3/sendSms", body)).Content.ReadAsStringAsync());
        // A form that cannot be read must not be logged as a fault of the service. The list is
        // shared, so a fault from an earlier test of this class would show up here too.
        Assert.Empty(service.Faults);
    }

    /// <summary>
    /// A browser adds Origin, Host and Sec-Fetch-Site by itself, so they tell which page a request
    /// comes from. A request with none of the foreign values, such as the app's own, passes.
    /// </summary>
    [Theory]
    [InlineData("Origin", "https://evil.example", HttpStatusCode.Forbidden)]
    [InlineData("Origin", "null", HttpStatusCode.Forbidden)]
    [InlineData("Host", "evil.example", HttpStatusCode.Forbidden)]
    [InlineData("Sec-Fetch-Site", "cross-site", HttpStatusCode.Forbidden)]
    [InlineData("Sec-Fetch-Site", "same-origin", HttpStatusCode.OK)]
    [InlineData("Accept", "*/*", HttpStatusCode.OK)]
    public async Task Pages_of_others_get_nothing(string header, string value, HttpStatusCode status)
    {
        var phone = service.NewPhone();
        var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["phone"] = phone });
        Assert.Equal(status, (await service.Anyone.Send(HttpMethod.Post, "/Api3/sendSms", form, (header, value))).StatusCode);
        // The status alone would not show whether the message went out before the refusal. The
        // phone is new, so its place in the inbox was empty.
        Assert.Equal(status == HttpStatusCode.OK, service.Inbox.ContainsKey(phone));
    }

    /// <summary>
    /// %2F and %2e are the encoded slash and dot, and the double slash tries a path from the root.
    /// The answer must be the plain NotFound that a missing file gets.
    /// </summary>
    [Theory]
    [InlineData("/media/..%2Fkestova.db")]
    [InlineData("/media/%2e%2e/kestova.db")]
    [InlineData("/media//etc/passwd")]
    [InlineData("/uploads/images/change/..%2F..%2Fkestova.db")]
    [InlineData("/pictures/..%2Fx.webp")]
    [InlineData("/content/scene/..%2Fkestova")]
    [InlineData("/Help/..%2Fkestova.db")]
    public async Task Paths_lead_nowhere(string path) => Assert.Equal(HttpStatusCode.NotFound, (await service.Anyone.Get(path)).StatusCode);

    [Fact]
    public async Task A_full_disk_fails_what_found_no_room_and_nothing_else()
    {
        var folder = Directory.CreateTempSubdirectory("kestova-full");
        using (var store = Store.Open(Path.Combine(folder.FullName, "kestova.db")))
        {
            // Size is the length of the value, which decides whether the write finds room.
            Task<int> Write(string name, int size) => store.Do(db => db.Execute($"INSERT INTO setting (name, value) VALUES ({name}, {new string('x', size)})"));
            // It must open on a full disk, where no other file can grow.
            Assert.Empty(folder.GetFiles("*-shm"));
            await Write("before", 10);
            // Stands in for a full disk: with pages of 4096 bytes the file may grow to about 400
            // KB, which is too little for a million characters and plenty for ten.
            await store.Do(db => db.Value<long>($"PRAGMA max_page_count = 100"));
            await Assert.ThrowsAsync<SqliteException>(() => Write("too much", 1_000_000));
            // The failed write must leave the store usable, so this goes through the same one.
            await Write("after", 10);
            // The failed write has left no row behind. Sorted by name, after comes ahead of
            // before.
            Assert.Equal(["after", "before"], await store.Do(db => db.Rows($"SELECT name FROM setting ORDER BY name", r => r.GetString(0))));
        }
        folder.Delete(true);
    }
}
