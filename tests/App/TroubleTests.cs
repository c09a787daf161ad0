/*
 * Plays a service that misbehaves and checks what the app tells and whether it recovers. A test
 * signs in on an AppStage, puts a Spoiling under the name of a request in stage.Gate.Spoiled, and
 * makes the call through Store, User or Server. A Spoiling gets the genuine answer and returns
 * what the app sees instead, and it stays in force until it is cleared. Encrypted answers are
 * opened and sealed again with the service's own cipher, so that only the intended flaw is wrong
 * with them.
 */
using Kestova.App;
using Kestova.Model;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App;

/// <summary>Whatever the service does, the person is told once, nothing stays blocked, and the next try works.</summary>
public class TroubleTests
{
    /// <summary>
    /// The service's own cipher, fetched anew for each test because xUnit builds the class for each
    /// one.
    /// </summary>
    readonly EasyAES cipher = AppStage.Service.Anyone.Cipher().Result;

    /// <summary>
    /// Moves the time stamp inside a genuine answer and seals it again. Positive seconds make the
    /// answer older, negative ones put it in the future.
    /// </summary>
    Gate.Spoiling Aged(int seconds) => answer =>
    {
        var levels = Wire.Read<LevelInfoListResponse>(cipher.Decrypt(answer));
        levels.timestamp -= seconds;
        return new(cipher.Encrypt(Wire.Write(levels)));
    };

    static Gate.Spoiling Says(string text, int status = 200) => _ => new(text, status);

    /// <summary>
    /// The rows carry names instead of functions because member data must be static, while Spoil
    /// needs the cipher of an instance. An empty message stands for success.
    /// </summary>
    public static TheoryData<string, string> Secret => new()
    {
        { "stale", "Timeout" },
        { "future", "Timeout" },
        { "nearly stale", "" },
        { "empty", MESSAGES.reopenApp },
        { "no cipher", MESSAGES.reopenApp },
        { "error page", "Server Connection Error: HTTP/1.1 502 Bad Gateway" },
        { "maintenance", "系统维护中" },
        { "hangs", "Server Connection Error: Request timeout" },
        { "breaks off", "Server Connection Error: Connection lost" },
    };

    /// <summary>
    /// The limit lies between 590 and 601 seconds on both sides of now. The future case has a
    /// second to spare, since a stamp ahead of the clock comes nearer while the answer travels: 602
    /// may be 601 when it is checked.
    /// </summary>
    Gate.Spoiling Spoil(string how) => how switch
    {
        "stale" => Aged(601),
        "future" => Aged(-602),
        "nearly stale" => Aged(590),
        "empty" => Says(""),
        "no cipher" => Says("{\"errcode\":\"0\"}"),
        "error page" => Says("<html><body>502</body></html>", 502),
        "maintenance" => Says("系统维护中", 503),
        "hangs" => Gate.Hangs,
        _ => Gate.BreaksOff,
    };

    [Theory, MemberData(nameof(Secret))]
    public void A_spoiled_camp_list_is_told_and_can_be_fetched_again(string how, string message)
    {
        using var stage = new AppStage().SignIn();
        var patience = Server.patience;
        // Shortens the wait for an answer that never comes. The old value is put back before the
        // second try, as patience is shared and not bound to this stage.
        if (how == "hangs") Server.patience = 1;
        stage.Gate.Spoiled["getLevelList"] = Spoil(how);
        Assert.Equal((message == "", message), stage.Do(Store.LoadLearnData));
        // A failed load must leave the twelve camps from signing in as they were.
        Assert.Equal(12, User.GetLevelStatus().Count);

        stage.Gate.Spoiled.Clear();
        Server.patience = patience;
        Assert.True(stage.Do(Store.LoadLearnData).Success);
    }

    [Fact]
    public void Nonsense_in_an_answer_and_a_lost_picture_still_end_the_waiting()
    {
        using var stage = new AppStage().SignIn();
        // Four entries, one of them usable: a null, one with broken data, one with a time that is
        // no time, and one with question index 5. The bad ones are dropped singly and the load
        // still succeeds.
        stage.Gate.Spoiled["getTestHistory"] = Says("""
            {"errcode":"0","test_list":[null,{"level_id":1,"data":"{","begin_time":"2026-01-01 10:00:00"},{"data":"{}","begin_time":"yesterday"},
            {"level_id":1,"data":"{\"questionIndex\":5}","begin_time":"2026-01-01 11:00:00"}]}
            """);
        Assert.True(stage.Do(Store.LoadTestData).Success);
        Assert.Equal(5, Assert.Single(Store.testData).metaData.questionIndex);

        stage.Gate.Spoiled["getLastLearnData"] = Says("""{"errcode":"0","last_learn_data":"3-x"}""");
        // Starts with ones so that the zeros below can only come from the callback. "3-x" is
        // dropped whole; its readable 3 is not kept.
        var place = (1, 1, 1);
        User.GetLastLearnData((camp, lesson, part) => place = (camp, lesson, part));
        stage.Settle();
        Assert.Equal((0, 0, 0), place);

        Assert.False(stage.Do(done => Store.SendReport("...", 1, ["no such file.png"], done)).Success);
    }

    [Theory, InlineData("[null]"), InlineData("""[{"Child":"CHILD","Topic":"a","Name":"saveLearnMinutes","Fields":"?"}]"""), InlineData("""[{"Child":"CHILD"}]""")]
    public void Unsent_letters_that_nobody_can_read_hold_up_nothing(string letters)
    {
        using var stage = new AppStage().SignIn();
        // The letters must carry the id of the signed-in child to be taken for its own. They are
        // stored before the restart so that the next run finds them.
        DataManager.Settings.Set("Unsent", letters.Replace("CHILD", Store.uData.profile.Id));
        using var next = stage.Restart();
        next.WaitFor("main");
        User.SelectCampLevel(1);
        // A fresh result gets through only if the unreadable letters are set aside and not tried
        // for ever ahead of it.
        Assert.Equal((true, ""), next.Do(done => Store.SetQuizTestResult(1, 900, done)));
    }

    [Fact]
    public void A_newer_version_is_heard_of_in_secret_answers_and_in_good_ones()
    {
        using var stage = new AppStage().SignIn();
        string Heard(string name, string errcode, Action<Action<bool, string>> call)
        {
            // Cleared before each call, or a version heard in an earlier one would pass for this
            // one's.
            DataManager.Settings.Delete("latestAppVersion");
            var answer = $$"""{"errcode":"{{errcode}}","errmsg":"不行","latestAppVersion":"1.0.0"}""";
            // The camp list is the encrypted one of the two requests used here, so its false
            // answer has to be encrypted as well.
            stage.Gate.Spoiled[name] = Says(name == "getLevelList" ? cipher.Encrypt(answer) : answer);
            stage.Do(call);
            return DataManager.Settings.Text("latestAppVersion");
        }

        Assert.Equal("1.0.0", Heard("getLevelList", "7", Store.LoadLearnData));
        Assert.Equal("1.0.0", Heard("getGrowthData", "0", Store.GetGrowthData));
        // With an error code the version is taken from an encrypted answer but not from a plain
        // one.
        Assert.Equal("", Heard("getGrowthData", "7", Store.GetGrowthData));

        // The key is spelled as the request spells it, and an odd letter in it must stay.
        stage.Gate.Spoiled["getHardwardTypeList"] = Says("");
        Assert.Equal((false, "Load Data Failed (Parsing Error)"), stage.Do(done =>
            Server.ECallGetAPI<WResponse>(CURL.GetAPIURL(false, Server.currentVersion, CURL.getHardwareTypelist), (success, message, _) => done(success, message))));
    }

    [Fact]
    public void A_long_time_without_a_connection_loses_nothing()
    {
        using var stage = new AppStage().SignIn();
        User.SelectCampLevel(1);
        stage.Gate.IsClosed = true;
        // Each of the 210 results fails to go out and has to be kept, in order, with no callback
        // to tell of it.
        for (var score = 1; score <= 210; score++) Store.SetQuizTestResult(1, score, null);
        stage.Gate.IsClosed = false;
        stage.Wait(() => stage.Do(done => Store.SetQuizTestResult(1, 211, done)).Success, "a connection");
        GetLearnHistoryResponse learnt = new();
        User.GetLearnHistory(0, (_, answer) => learnt = answer);
        stage.Settle();
        // Score 211 is sent again with each try until one succeeds, so it may be recorded more
        // than once, and Distinct lets that pass. The order still counts.
        Assert.Equal(Enumerable.Range(1, 211), learnt.info.Select(r => r.score).Distinct());
    }

    [Theory]
    [InlineData(EPOPUP.Damaged_Records_Alert)]
    [InlineData(EPOPUP.No_Sound_Alert)]
    public void Damaged_records_and_missing_loudspeakers_are_told_at_home_until_somebody_has_read_it(EPOPUP news)
    {
        using var stage = new AppStage();
        AppManager.Instance.TellOfSilence();
        // The desk falls silent only after TellOfSilence was called, so the alert has to come from
        // a later look and not from the call itself.
        if (news == EPOPUP.No_Sound_Alert) World.Current.Desk.IsMute = true;
        else AppManager.Instance.TellOfDamage();
        stage.SignIn();
        stage.Run(2.5f);
        stage.Tap($"{news}/card/button2");
        AppScenes.Instance.Load("Auth");
        // Three seconds are more than the 2.5 the alert had to appear the first time, so an alert
        // that still waited would show up here.
        stage.Run(3);
        Assert.False(PopupManager.Instance.IsExistInStack(news));
    }

    /// <summary>
    /// Whether the old key makes any text of the secret. A wrong key mostly fails on the padding
    /// and throws, but now and then the padding fits by chance and nonsense comes out.
    /// </summary>
    bool Opens(string secret)
    {
        try
        {
            return cipher.Decrypt(secret) != "";
        }
        catch (System.Security.Cryptography.CryptographicException)
        {
            return false;
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_new_key_is_fetched_when_the_old_one_opens_nothing_or_nonsense(bool opens)
    {
        using var stage = new AppStage().SignIn();
        var changed = new EasyAES("another key", 256, Wire.IvText);
        stage.Gate.Spoiled["getEncryptKey"] = _ => new(Convert.ToBase64String("another key"u8));
        // Spaces after the JSON don't change its meaning but change the encrypted end, so the loop
        // goes on until the old key fails or yields nonsense, as the row asks.
        stage.Gate.Spoiled["getLevelList"] = answer =>
        {
            // One text in 256 ends as if the old key were right.
            var text = cipher.Decrypt(answer);
            while (Opens(changed.Encrypt(text)) != opens) text += " ";
            return new(changed.Encrypt(text));
        };
        // One call has to do it all: notice that the answer can't be used, fetch the key and ask
        // again.
        Assert.True(stage.Do(Store.LoadLearnData).Success);
    }
}
