/*
 * Drives a running service through its web requests and checks that what one child saves comes
 * back for that child. xUnit hands the one TestService to all tests of the class and runs them one
 * after another, so each test begins with a new phone or family and does not count on an empty
 * store. Requests go through a Caller, which holds the address, child and session; tests change
 * one with a "with" copy. After Restart a caller must take the service's Url again before its next
 * request. Later moves the service's clock for the tests that follow too, so times are compared
 * with service.Seconds, not with the machine's clock.
 */
using System.Net;
using Kestova.Desktop;
using Kestova.Lessons;
using Kestova.Model;
using Kestova.Service;

namespace Kestova.Tests;

/// <summary>What the app saves comes back, for this child and no other, also after a new start.</summary>
public sealed class ServiceTests(TestService service) : IClassFixture<TestService>
{
    /// <summary>
    /// The eight bytes of the PNG signature and 100 zeros, 108 bytes in all. 0x89 stands outside
    /// the u8 literal, because there it would be encoded as two bytes.
    /// </summary>
    static readonly byte[] picture = [0x89, .. "PNG\r\n\x1a\n"u8, .. new byte[100]];

    /// <summary>
    /// Follows one family from its first sign-in over a restart to a later login. The same child Id
    /// and active_dev_id must still be accepted by the service after it has started again.
    /// </summary>
    [Fact]
    public async Task A_new_family_signs_in_and_tells_who_the_child_is()
    {
        var phone = service.NewPhone();
        // The number goes in with spaces, a country code and a hyphen, and must come back as the
        // bare phone.
        var first = await service.SignIn(phone, $" +86 {phone[..3]}-{phone[3..]} ");
        Assert.Equal((phone, true, "0-0-0"), (first.profile.phone, first.isNewUser, (await new Caller(service.Url, first.profile.Id, first.active_dev_id).Post<LastLearnResponse>("getLastLearnData")).last_learn_data));
        // Another spelling of the same number must lead to the same child and not to a second
        // family.
        Assert.Equal(first.profile.Id, (await service.SignIn(phone, $"86{phone}")).profile.Id);
        // The timestamp counts in seconds and may lie up to a minute behind the service's clock,
        // but not ahead of it.
        Assert.InRange(service.Seconds - first.timestamp, 0, 60);

        var family = new Caller(service.Url, first.profile.Id, first.active_dev_id, phone);
        // The quote would end a string in SQL put together from text, so the name comes back
        // unchanged only if it is handled as data.
        const string name = "'); DROP TABLE child; --";
        var saved = await family.Post<SetProfileResponse>("setProfile", ("name", name), ("nickname", name), ("gender", 1), ("birthday", "2019-01-01"));
        Assert.Equal((name, 1, "2019-01-01"), (saved.info.name, saved.info.gender, saved.info.birthday));

        await service.Restart();
        family = family with { Url = service.Url };
        var again = await family.Post<LoginResponse>("loginWithUserID");
        // Only the nickname is compared here; isNewUser was true at sign-in and must be false from
        // now on.
        Assert.Equal((name, false, first.active_dev_id), (again.profile.nickname, again.isNewUser, again.active_dev_id));
    }

    /// <summary>
    /// Adds a second child through the web form. Refused attempts come first, and the account list
    /// read after them shows that they left no child behind.
    /// </summary>
    [Fact]
    public async Task Two_children_share_a_phone_and_a_sign_in_but_no_progress()
    {
        var family = await service.Family();
        var address = "/Wechat/h5_aux_create?token=" + family.Session;
        Assert.Contains("<form", await (await family.Get(address)).Content.ReadAsStringAsync());

        // Posts the form and returns the page as text. The page tells the outcome: a refused entry
        // shows the form again, an accepted one carries the success message. Without a token of
        // its own a call uses the family's session.
        async Task<string> Create(string name, string month, string? token = null) => await (await family.Send(HttpMethod.Post, "/Wechat/h5_aux_create", new FormUrlEncodedContent(new Dictionary<string, string>
        {
            ["token"] = token ?? family.Session,
            ["name"] = name,
            ["gender"] = "1",
            ["year"] = "2020",
            ["month"] = month,
        }))).Content.ReadAsStringAsync();
        // Month 13 is refused. The form comes back with the name that was typed, and its markup
        // must be escaped there.
        Assert.Contains("&lt;b&gt;玥玥", await Create("<b>玥玥", "13"));
        // The phone is no substitute for the session token, even when it belongs to the same
        // family.
        Assert.DoesNotContain("success", await Create("玥玥", "6", token: family.Phone));
        Assert.Contains("<form", await Create(new string('玥', 500), "6"));
        // The body has neither part headers nor a closing boundary, so reading the form fails; the
        // answer must still be the form.
        var broken = new ByteArrayContent("--x\r\nnonsense"u8.ToArray()) { Headers = { { "Content-Type", "multipart/form-data; boundary=x" } } };
        Assert.Contains("<form", await (await family.Send(HttpMethod.Post, "/Wechat/h5_aux_create", broken)).Content.ReadAsStringAsync());
        Assert.Contains("""<meta name="message" content="success">""", await Create("玥玥", "6"));
        // The family has its two children by now, so the same valid month that was accepted before
        // is refused for a third.
        Assert.DoesNotContain("success", await Create("第三个", "6"));

        var children = (await family.Post<GetAccountListResponse>("getAccountList", ("phone", family.Phone))).users;
        Assert.Equal([(0, ""), (1, "玥玥")], children.Select(c => (c.account_type, c.name)));
        // Only the Id changes. The session stays that of the family and must be good for both
        // children.
        var second = family with { Id = children[1].Id };
        // Asking for a lesson's address is also what stores the position, here for the first
        // child; the second must still be at 0-0-0.
        await family.Post<GetLessonURLResponse>("getLessonURL", ("level_id", 3), ("lesson_id", 12), ("part_id", 5), ("kind", 0), ("learn_id", 0));
        Assert.Equal("0-0-0", (await second.Post<LastLearnResponse>("getLastLearnData")).last_learn_data);
        Assert.Equal("玥玥", (await second.Post<LoginResponse>("loginWithUserID")).profile.name);
    }

    /// <summary>
    /// A position is kept per camp, and the last one opened is kept besides. Camp 3 is opened
    /// twice, so 12-5 must replace 1-1 while camp 9 stays at 24-9.
    /// </summary>
    [Fact]
    public async Task Each_camp_keeps_its_position()
    {
        var child = await service.Family();
        foreach (var (camp, lesson, part) in new[] { (3, 1, 1), (9, 24, 9), (3, 12, 5) })
        {
            Assert.Equal("0", await child.Code("getLessonURL", ("level_id", camp), ("lesson_id", lesson), ("part_id", part), ("kind", 0), ("learn_id", 0)));
        }
        await service.Restart();
        child = child with { Url = service.Url };
        Assert.Equal("3-12-5", (await child.Post<LastLearnResponse>("getLastLearnData")).last_learn_data);
        var camps = await child.Post<LevelInfoListResponse>("getLevelList", ("purchase_level", 0));
        Assert.Equal([(3, 12, 5), (9, 24, 9)], camps.progress.Select(p => (p.level_id, p.cur_lesson_id, p.cur_part_id)));
        // Entry 0 is camp 1, so the two entries with status 2 are camps 3 and 9, the ones that
        // were opened.
        Assert.Equal([0, 0, 2, 0, 0, 0, 0, 0, 2, 0, 0, 0], camps.info.Select(c => c.status));
    }

    /// <summary>
    /// Checks what earns points and what is only recorded. The order matters: the counts further
    /// down rest on exactly the four quizzes and three shares sent before them.
    /// </summary>
    [Fact]
    public async Task A_quiz_and_a_daily_share_earn_points_once()
    {
        var child = await service.Family();
        Task<SetQuizTestResultResponse> Quiz(int lesson, int type = 1, int score = 700) => child.Post<SetQuizTestResultResponse>("saveQuizTestResult",
            ("level_id", 2), ("lesson_id", lesson), ("part_id", 8), ("type", type), ("score", score));
        Task<SaveShareContentResponse> Share() => child.Post<SaveShareContentResponse>("saveShareContent", ("level_id", 2), ("lesson_id", 1), ("part_id", 1), ("kind", 0));

        // "is var" matches whatever comes back and only gives the answer a name within the
        // expression. 690 earns nothing and 700 does, so the pass mark lies between them.
        Assert.Equal((0, 0), await Quiz(1, score: 690) is var failed ? (failed.plusPoint, failed.study_degree) : default);
        var first = await Quiz(1);
        Assert.True(first.plusPoint > 0);
        // A second pass of lesson 1 adds 0, and the quiz of type 2 leaves the total at what the
        // first pass earned.
        Assert.Equal((0, first.plusPoint), ((await Quiz(1)).plusPoint, (await Quiz(25, type: 2)).userPoint));
        // The tuple is evaluated from left to right, so the first share of the day gets the 100
        // points and the second gets 0.
        Assert.Equal((100, 0), ((await Share()).plusPoint, (await Share()).plusPoint));
        // A day later a share earns again, which brings the total to the quiz points plus 200.
        service.Later(TimeSpan.FromDays(1));
        var points = (await Share()).userPoint;

        var ledger = (await child.Post<GetPointHistoryResponse>("getPointHistory")).info;
        // Only what earned something is in the ledger: three entries, although seven requests were
        // sent.
        Assert.Equal([first.plusPoint, 100, 100], ledger.Select(p => p.point));
        var growth = await child.Post<GetGrowthDataResponse>("getGrowthData", ("phone", child.Phone));
        // Three shares were sent, but the repeated one does not count: two in total, on two days
        // in a row, one of them today.
        Assert.Equal((points, points, 2, 2, 1), (ledger.Sum(p => p.point), growth.total_points, growth.total_shares, growth.continuous_shares, growth.today_shared));
        Assert.Equal(points, (await child.Post<LoginResponse>("loginWithUserID")).profile.point);

        // Each try is kept, also the failed and the repeated one, so lesson 1 is listed three
        // times. The quiz of type 2 is left out by the filter.
        Assert.Equal([1, 1, 1], (await child.Post<GetQuizTestResultResponse>("getQuizTestResult", ("type", 1), ("level_id", 2))).info.Select(r => r.lesson_id));
        Assert.Empty((await child.Post<GetQuizTestResultResponse>("getQuizTestResult", ("type", 1), ("level_id", 3))).info);
        // Three quizzes of type 1 and one of type 2 make four; the shares are not in this list.
        Assert.Equal(4, (await child.Post<GetLearnHistoryResponse>("getLearnList", ("type", 0))).info.Count);
        Assert.Equal(1, (await child.Post<GetShareInfoResponse>("getShareInfo", ("kind", 0))).pass_cnt);

        // Lesson 1 is passed already, so this completes lessons 1 to 24 and camp 2, at index 1,
        // gets status 3. It must come last, since it adds results to the lists counted above.
        for (var lesson = 2; lesson <= 24; lesson++) await Quiz(lesson);
        Assert.Equal(3, (await child.Post<LevelInfoListResponse>("getLevelList", ("purchase_level", 0))).info[1].status);
    }

    /// <summary>
    /// A test is known by its begin_time: "one more" begins when "one" did and takes its place. The
    /// expected order is that of the first saves, not of the begin times, or "early" with its year
    /// 2035 would come last.
    /// </summary>
    [Fact]
    public async Task A_test_that_goes_on_replaces_itself()
    {
        var child = await service.Family();
        // The first one began on a machine with a wrong year, and must not stay the last for ever.
        foreach (var (data, begin) in new[] { ("early", "2035-01-01 10:00:00"), ("one", "2026-12-18 10:00:00"), ("two", "2026-12-19 10:00:00"), ("one more", "2026-12-18 10:00:00") })
        {
            Assert.Equal("0", await child.Code("setTestHistory", ("level_id", 3), ("data", data), ("phone", child.Phone), ("begin_time", begin)));
        }
        Assert.Equal(["early", "one more", "two"], (await child.Post<GetTestHistoryResponse>("getTestHistory", ("level_id", 3))).test_list.Select(t => t.data));
    }

    /// <summary>
    /// A lesson's own mode wins over the general one until that changes. Mode gives, in this order:
    /// whether the lesson has its own, that mode or -1, the general mode, and the one in effect.
    /// </summary>
    [Fact]
    public async Task A_lesson_has_its_own_part_mode_until_the_general_one_changes()
    {
        var child = await service.Family();
        async Task<(int, int, int, int)> Mode()
        {
            var mode = await child.Post<GetLessonPartModeResponse>("getLessonPartMode", ("level_id", 4), ("lesson_id", 7));
            return (mode.hasLessonSetting, mode.lesson_partMode, mode.learn_partMode, mode.effective_partMode);
        }
        Task Set(SettingData settings) => child.Post<WResponse>("setAccountSettings", ("phone", child.Phone), ("settings", settings.Serialize()));

        Assert.Equal((0, -1, 1, 1), await Mode());
        Assert.Equal(0, (await child.Post<GetLessonPartModeResponse>("setLessonPartMode", ("level_id", 4), ("lesson_id", 7), ("learn_partMode", 0))).effective_partMode);
        // These settings leave learn_partMode at 1, so the general mode does not change and the
        // lesson must keep its own 0.
        await Set(new() { backgroundSound = 0 });
        Assert.Equal((1, 0, 1, 0), await Mode());
        await Set(new() { learn_partMode = 0 });
        // The mode in effect is 0 as before, but now it comes from the general setting; the
        // lesson's own is gone.
        Assert.Equal((0, -1, 0, 0), await Mode());
        // Each save replaces all the settings: backgroundSound, set to 0 before, is 1 again
        // because the second save did not name it.
        Assert.Equal("""{"test_textMode":1,"test_refreshMode":1,"learn_textMode":1,"learn_partMode":0,"everyday_alarm":1,"backgroundSound":1}""",
            (await child.Post<GetLearnSettingResponse>("getAccountSettings", ("phone", child.Phone))).settings);
    }

    /// <summary>
    /// Sums follow the date in the request and not the service's clock. Each row builds on those
    /// before it, so their order must stay.
    /// </summary>
    [Fact]
    public async Task Minutes_add_up_by_the_day_that_the_app_names()
    {
        var child = await service.Family();
        // 20 December 2026 is a Sunday.
        (string Day, int Minutes, (int, int, int, int) Sums)[] saves =
        [
            ("2026-12-13", 5, (1, 5, 5, 5)),
            ("2026-12-14", 10, (2, 15, 10, 10)),
            ("2026-12-20", 20, (3, 35, 30, 20)),
            ("2026-12-20", 1, (3, 36, 31, 21)),
            ("2026-12-21", 2, (4, 38, 2, 2)),
            ("2026-12-23", 4000, (5, 1478, 1442, 1440)),
        ];
        foreach (var (day, minutes, sums) in saves)
        {
            var sum = await child.Post<SaveLearnTimeResponse>("saveLearnMinutes", ("phone", child.Phone), ("date", day), ("minutes", minutes));
            Assert.Equal(sums, (sum.total_learn_days, sum.total_learn_minutes, sum.week_learn_minutes, sum.today_learn_minutes));
        }
    }

    /// <summary>
    /// The letter marks a request. When the same one arrives again, the answer must be as good as
    /// the first, with a total of 10 and not 20, but nothing is added. Saves without a letter do
    /// add up, as the two of 20 December show.
    /// </summary>
    [Fact]
    public async Task What_is_sent_again_because_its_answer_got_lost_counts_once()
    {
        var child = await service.Family();
        for (var i = 0; i < 2; i++)
        {
            var sum = await child.Post<SaveLearnTimeResponse>("saveLearnMinutes", ("phone", child.Phone), ("date", "2026-12-14"), ("minutes", 10), ("letter", "a"));
            Assert.Equal(10, sum.total_learn_minutes);
            await child.Post<SetQuizTestResultResponse>("saveQuizTestResult", ("level_id", 1), ("lesson_id", 2), ("part_id", 8), ("type", 1), ("score", 900), ("letter", "b"));
        }
        Assert.Single((await child.Post<GetQuizTestResultResponse>("getQuizTestResult", ("type", 1), ("level_id", 1))).info);
    }

    /// <summary>
    /// Repeats on one day count once, and a new day counts again. Practise always takes the first
    /// lesson of the list, the one whose learnCnt Counts reads.
    /// </summary>
    [Fact]
    public async Task Speaking_practice_counts_once_a_day()
    {
        var child = await service.Family();
        async Task<(int, int, int)> Counts()
        {
            var list = await child.Post<OralFlashLessonResponse>("getLearnCategories", ("kind", 1), ("level_id", 5));
            return (list.flash[0].learnCnt, list.total_flash, list.today_flash);
        }
        async Task Practise()
        {
            var lesson = (await child.Post<OralFlashLessonResponse>("getLearnCategories", ("kind", 1), ("level_id", 5))).flash[0];
            (string, object)[] place = [("kind", lesson.kind), ("level_id", 5), ("lesson_id", lesson.lesson_id), ("pb_type", lesson.pb_type)];
            // Saving the last line of a lesson is enough for the lesson to count; the other lines
            // are not sent.
            var last = (await child.Post<OralLessonDataResponse>("getLearnContents", place)).info[^1];
            await child.Post<WResponse>("saveLearnHistory", [("content_id", last.Id), .. place, ("part_id", last.part_id), ("score", 1)]);
            Assert.Equal(1, (await child.Post<OralLessonDataResponse>("getLearnContents", place)).info[^1].passed);
        }
        Assert.Equal((0, 0, 0), await Counts());
        await Practise();
        await Practise();
        Assert.Equal((1, 1, 1), await Counts());
        service.Later(TimeSpan.FromDays(1));
        // The new day resets only today's count; the lesson's count and the total stay.
        Assert.Equal((1, 1, 0), await Counts());
        await Practise();
        Assert.Equal((2, 2, 1), await Counts());
    }

    /// <summary>
    /// Uses the real lessons, so an empty list or a missing picture in them fails here.
    /// </summary>
    [Fact]
    public async Task Every_camp_has_something_of_every_kind_with_pictures_that_exist()
    {
        var scenes = Lesson.All(CampLibraries.All);
        var (content, media) = (new AppOpening.Scenes(scenes), new AppOpening.Voices(scenes));
        // xUnit starts and disposes only the class fixture, so this second service is started and
        // disposed by hand.
        var full = new TestService { Content = content, Media = media };
        await full.InitializeAsync();
        var child = await full.Family();
        for (var camp = 1; camp <= 12; camp++)
        {
            async Task<T> List<T>(int kind) where T : WResponse => await child.Post<T>("getLearnCategories", ("kind", kind), ("level_id", camp));
            var audio = await List<GetAudioLessonResponse>(4);
            var speaking = await List<OralBasicLessonResponse>(0);
            IEnumerable<BaseLessonData>[] lists =
            [
                speaking.basic, speaking.situational, (await List<OralFlashLessonResponse>(1)).flash, (await List<OralExtendLessonResponse>(2)).extend,
                (await List<GetParentClassVideoResponse>(3)).video, audio.lecture_audio, audio.raz, (await List<GetVideoLessonResponse>(5)).treasure_animation,
            ];
            Assert.All(lists, Assert.NotEmpty);
        }
        // Friends who do something, a painted picture, and emoji.
        var shown = await child.Post<OralLessonDataResponse>("getLearnContents", ("kind", 1), ("pb_type", 0), ("level_id", 1), ("lesson_id", 8));
        // Passes the address as the message, so that a failure names the picture.
        foreach (var line in shown.info) Assert.True((await child.Get(line.img_file)).IsSuccessStatusCode, line.img_file);
        await full.DisposeAsync();
        bool IsEmoji(string picture) => Kestova.Service.Pictures.Find(Assets.Module("@lobehub/fluent-emoji-3d/assets"), Kestova.Service.Pictures.Name(picture)) is not null;
        Assert.All(Extras.All.SelectMany(e => e.Lines.Select(l => l.Picture).Append(e.Emoji)).Concat(CampLibraries.Taught.Select(l => l.Emoji)), emoji => Assert.True(IsEmoji(emoji), emoji));
        // What no emoji shows the lessons draw, each in its own way.
        bool IsSeen(string lesson, Sprite picture)
        {
            // Viewer is static and tells the sprite for which lesson it is asked. It is set back
            // in the finally block so that it does not leak into other tests when HasColours
            // throws.
            Sprite.Viewer = lesson;
            try
            {
                return picture.HasColours;
            }
            finally
            {
                Sprite.Viewer = null;
            }
        }
        Assert.All(CampLibraries.Taught, l => Assert.All(l.Words.Concat(l.Sentences).Concat(l.Tale), line => Assert.True(IsSeen(l.Key, line.Picture), $"{l.Key} {line}")));
        // An emoji is enough; otherwise the drawn picture must open and hold more than 2000 bytes,
        // so that an almost empty file does not pass.
        Assert.All(LessonMedia.All(content).Where(name => name.StartsWith("picture/C5_L02/")), name => Assert.True(IsEmoji(LessonMedia.PictureIn(name)!) || media.Open(name) is { Length: > 2000 }, name));
    }

    /// <summary>
    /// After a second upload the profile names the new picture and the old address answers 404,
    /// even though both uploads held the same bytes.
    /// </summary>
    [Fact]
    public async Task An_avatar_can_be_sent_seen_and_replaced()
    {
        var child = await service.Family();
        var first = (await child.Upload<UploadAvatarResponse>("picUpload", "profile_pic", [picture])).pic;
        Assert.Equal(picture, await (await child.Get("/uploads/images/change/" + first)).Content.ReadAsByteArrayAsync());
        var second = (await child.Upload<UploadAvatarResponse>("picUpload", "profile_pic", [picture])).pic;
        Assert.Equal(second, (await child.Post<LoginResponse>("loginWithUserID")).profile.pic);
        Assert.Equal(HttpStatusCode.NotFound, (await child.Get("/uploads/images/change/" + first)).StatusCode);
        // Bytes that are no picture are refused with 1001, whatever field they arrive in.
        Assert.Equal("1001", (await child.Upload<UploadAvatarResponse>("picUpload", "profile_pic", ["<script>"u8.ToArray()])).errcode);
        // Nobody looks at what a stranger sends.
        Assert.Equal("1002", (await (child with { Session = "" }).Upload<UploadAvatarResponse>("picUpload", "profile_pic", [new byte[25 << 20]])).errcode);

        (string, object)[] report = [("content", "按钮没有反应 ' OR 1=1"), ("isnew", 1)];
        // Five pictures of a little over 8 MiB each, some 40 MiB in one request, must be accepted.
        Assert.Equal("0", (await child.Upload<WResponse>("sendReport", "report_file[]", [.. Enumerable.Repeat<byte[]>([.. picture, .. new byte[8 << 20]], 5)], report)).errcode);
        // The same report must also pass as a plain request without files.
        Assert.Equal("0", await child.Code("sendReport", report));
    }

    [Fact]
    public async Task The_app_can_ask_for_terms_and_send_its_log()
    {
        var anyone = service.Anyone;
        // This is the same 100 that a daily share earns.
        Assert.Equal(100, (await anyone.Post<GetConfigResponse>("getConfig", ("param", "system"))).info.point_for_share);
        Assert.Contains("注销协议", (await anyone.Post<GetTermConfigResponse>("getConfig", ("param", "remove_agreement3"))).info);
        Assert.Equal(HttpStatusCode.OK, (await anyone.Get("/Help/privacy_agreement3")).StatusCode);
        var aes = await anyone.Cipher();
        // Each field carries its own name as its value, encrypted with the cipher that the caller
        // got from the service.
        var entry = new[] { "level", "data", "userid", "active_dev_id", "device", "os", "app_version" }.Select(n => (n, (object)aes.Encrypt(n))).ToArray();
        Assert.Equal("0", await anyone.Code("sendAppLog", entry));
        // A value that is not encrypted is refused with 1001.
        Assert.Equal("1001", await anyone.Code("sendAppLog", ("level", "in clear")));
    }
}
