/*
 * Answers what the app asks and reports about a child's progress, with all state in the database
 * and none in the class. The handlers read their input through Fields, which throws a Refusal for
 * a bad value, then write to the tables and answer with totals counted afresh from them. Two
 * guards make repeated requests harmless to the totals: IsNews drops a letter that was already
 * counted, and Earn books points once for each reason. Part modes come from two places, the
 * child's general setting and the rows for single lessons, and the latter win.
 */
using System.Globalization;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>Where a child stands, what it has finished, and what that earned.</summary>
static class Learning
{
    /// <summary>
    /// LessonQuiz is the type in the result table that counts towards passed lessons and earns
    /// points; type 2 does neither. DayMinutes caps the minutes of one day.
    /// </summary>
    const int LessonQuiz = 1, DayMinutes = 24 * 60;

    /// <summary>
    /// Lesson and part are given twice, under their plain names and as cur_ fields, because
    /// LearnData has both.
    /// </summary>
    public static List<LearnData> Positions(Db db, long child) => db.Rows<LearnData>($"""
        SELECT level_id, begin_time, end_time, lesson_id, part_id, lesson_id AS cur_lesson_id, part_id AS cur_part_id
        FROM position WHERE child = {child} ORDER BY level_id
        """);

    /// <summary>
    /// SQLite's total gives 0 where sum would give null, so a child without points needs no special
    /// case.
    /// </summary>
    public static int Points(Db db, long child) => db.Value<int>($"SELECT total(amount) FROM point WHERE child = {child}");

    /// <summary>How many lessons the child has passed the quiz of.</summary>
    public static int Passed(Db db, long child) => PassedByCamp(db, child).Values.Sum();

    /// <summary>
    /// Passing the same lesson three times counts once. A camp without a passed quiz has no entry,
    /// so readers must supply the 0 themselves.
    /// </summary>
    static Dictionary<int, int> PassedByCamp(Db db, long child) => db.Rows(
        $"SELECT level_id, count(DISTINCT lesson_id) FROM result WHERE child = {child} AND type = {LessonQuiz} AND score >= {Course.PassingScore} GROUP BY level_id",
        r => (Camp: r.GetInt32(0), Lessons: r.GetInt32(1))).ToDictionary(p => p.Camp, p => p.Lessons);

    /// <summary>Books points once for each reason and gives those that were new.</summary>
    static int Earn(Db db, Child child, Fields fields, string reason, int amount, string comment) => amount * db.Execute(
        $"INSERT OR IGNORE INTO point (child, reason, amount, comment, time) VALUES ({child.id}, {reason}, {amount}, {comment}, {fields.TimeText})");

    /// <summary>A letter whose answer got lost comes a second time, and must not count again.</summary>
    static bool IsNews(Db db, Child child, Fields fields) =>
        !fields.Has("letter") || db.Execute($"INSERT OR IGNORE INTO letter (child, name) VALUES ({child.id}, {fields.Line("letter", 64)})") > 0;

    /// <summary>
    /// A camp is Studied once the count of its passed lessons equals LessonCount, Studying when the
    /// child merely has a position in it, and 0 otherwise. Having reached the last lesson is
    /// therefore not enough.
    /// </summary>
    public static WResponse GetLevelList(Db db, Child child, Fields fields)
    {
        var positions = Positions(db, child.id);
        var passed = PassedByCamp(db, child.id);
        return new LevelInfoListResponse
        {
            progress = positions,
            info = [.. Enumerable.Range(1, Course.Camps).Select(camp => new LevelStatus
            {
                Id = camp,
                level = $"Camp {camp}",
                status = passed.GetValueOrDefault(camp) == LearnData.LessonCount ? (int)LevelState.Studied : positions.Any(p => p.level_id == camp) ? (int)LevelState.Studying : 0,
            })],
        };
    }

    /// <summary>Saves the child's position.</summary>
    public static WResponse GetLessonUrl(Db db, Child child, Fields fields)
    {
        // Read before the first write, so that a bad field is refused while the position is still
        // untouched.
        var (level, lesson, part) = (fields.Level, fields.Lesson, fields.Part);
        // A later visit to the camp moves lesson, part and end_time, but begin_time stays that of
        // the first visit.
        db.Execute($"""
            INSERT INTO position (child, level_id, lesson_id, part_id, begin_time, end_time) VALUES ({child.id}, {level}, {lesson}, {part}, {fields.TimeText}, {fields.TimeText})
            ON CONFLICT DO UPDATE SET lesson_id = excluded.lesson_id, part_id = excluded.part_id, end_time = excluded.end_time
            """);
        // The camp opened last, by which GetLastLearnData chooses among the positions. The second
        // condition saves a write when the camp is the same.
        db.Execute($"UPDATE child SET last_level = {level} WHERE id = {child.id} AND last_level <> {level}");
        // True when this lesson was shared on whatever day, not just today.
        return new GetLessonURLResponse { shared = db.Value<int>($"SELECT EXISTS (SELECT 1 FROM share WHERE child = {child.id} AND level_id = {level} AND lesson_id = {lesson})") };
    }

    /// <summary>
    /// Gives camp, lesson and part in one text, such as "3-5-2". The join finds no row when the
    /// child has no position in its last camp, and the answer is then "0-0-0".
    /// </summary>
    public static WResponse GetLastLearnData(Db db, Child child, Fields fields) => new LastLearnResponse
    {
        last_learn_data = db.Value<string>($"""
            SELECT level_id || '-' || position.lesson_id || '-' || position.part_id FROM position JOIN child ON child.id = child AND last_level = level_id
            WHERE child = {child.id}
            """) ?? "0-0-0",
    };

    public static WResponse SaveQuizTestResult(Db db, Child child, Fields fields)
    {
        // A score is checked for its range only; whether it passes is decided below.
        var (type, level, lesson, score) = (fields.Number("type", 1, 2), fields.Level, fields.Lesson, fields.Number("score", 0, 1000));
        // Each new attempt adds a row, also for a lesson passed before. A repeated letter adds
        // none, but is still answered with the current totals.
        if (IsNews(db, child, fields)) db.Execute($"""
            INSERT INTO result (child, type, level_id, lesson_id, part_id, score, time)
            VALUES ({child.id}, {type}, {level}, {lesson}, {fields.Part}, {score}, {fields.TimeText})
            """);
        var isPassed = type == LessonQuiz && score >= Course.PassingScore;
        // The reason is the key that stops a second payment: passing lesson 5 of camp 2 books
        // "quiz 2-5", and passing it again gives 0. With another wording, lessons already paid for
        // would earn once more.
        var plus = isPassed ? Earn(db, child, fields, $"quiz {level}-{lesson}", LearnData.QuizPoints, $"通过 CAMP {level} 第 {lesson} 课小测验") : 0;
        return new SetQuizTestResultResponse { plusPoint = plus, userPoint = Points(db, child.id), study_degree = Passed(db, child.id) };
    }

    // In both lists type 0 asks for lesson quizzes and camp tests.

    public static WResponse GetQuizTestResult(Db db, Child child, Fields fields) => new GetQuizTestResultResponse
    {
        info = db.Rows<QuizTestHistory>($"""
            SELECT level_id, lesson_id, score, time AS answer_time FROM result
            WHERE child = {child.id} AND {fields.Number("type", 0, 2)} IN (0, type) AND level_id = {fields.Level} ORDER BY id
            """),
    };

    /// <summary>
    /// The number sent stands on the left of IN: 0 matches every row, while 2 fails against (0, 1)
    /// and matches (0, 2), which leaves only rows of type 2.
    /// </summary>
    public static WResponse GetLearnList(Db db, Child child, Fields fields) => new GetLearnHistoryResponse
    {
        info = db.Rows<LearnHistory>($"""
            SELECT id AS Id, type AS kind, level_id, lesson_id, part_id, score, time AS scoreDate,
                'CAMP ' || level_id || iif(type = {LessonQuiz}, ' 第 ' || lesson_id || ' 课小测验', ' 测试') AS comment
            FROM result WHERE child = {child.id} AND {fields.Number("type", 0, 2)} IN (0, type) ORDER BY id
            """),
    };

    public static WResponse GetPointHistory(Db db, Child child, Fields fields) => new GetPointHistoryResponse
    {
        info = db.Rows<PointHistory>($"SELECT amount AS point, comment, time AS date FROM point WHERE child = {child.id} ORDER BY id"),
    };

    /// <summary>
    /// share_cnt counts days with a share, not the shares themselves, and study_cnt counts days
    /// too, since SaveLearnMinutes keeps one row for a day.
    /// </summary>
    public static WResponse GetShareInfo(Db db, Child child, Fields fields) => new GetShareInfoResponse
    {
        share_cnt = ShareDays(db, child).Count,
        pass_cnt = Passed(db, child.id),
        study_cnt = db.Value<int>($"SELECT count(*) FROM study WHERE child = {child.id}"),
    };

    /// <summary>
    /// One day can have several rows, one for each lesson shared, hence DISTINCT.
    /// </summary>
    static List<string> ShareDays(Db db, Child child) => db.Rows($"SELECT DISTINCT day FROM share WHERE child = {child.id}", r => r.GetString(0));

    public static WResponse SaveShareContent(Db db, Child child, Fields fields)
    {
        // The home screen shares before any lesson has begun.
        var (level, lesson) = (fields.Number("level_id", 0, Course.Camps), fields.Number("lesson_id", 0, LearnData.TestLesson));
        db.Execute($"INSERT OR IGNORE INTO share (child, day, level_id, lesson_id) VALUES ({child.id}, {fields.DayText}, {level}, {lesson})");
        // The reason holds only the day: sharing two lessons on one day leaves two rows in share
        // but earns points once.
        var plus = Earn(db, child, fields, $"share {fields.DayText}", Course.SharePoints, "每日打卡");
        return new SaveShareContentResponse { plusPoint = plus, userPoint = Points(db, child.id) };
    }

    public static WResponse GetAccountSettings(Db db, Child child, Fields fields) =>
        new GetLearnSettingResponse { settings = SettingData.DeSerialize(child.settings).Serialize() };

    public static WResponse SetAccountSettings(Db db, Child child, Fields fields)
    {
        // Text that can't be read as settings is refused before anything is deleted or saved.
        var settings = Wire.TryRead<SettingData>(fields.Text("settings", 1000)) ?? throw Refusal.BadField("settings");
        // The general part mode replaces those of single lessons.
        if (settings.GetLearnPartMode() != GeneralMode(child)) db.Execute($"DELETE FROM part_mode WHERE child = {child.id}");
        // Saved as SettingData writes it, not as it was sent. The comparison above needs the old
        // settings, which child still holds.
        db.Execute($"UPDATE child SET settings = {settings.Serialize()} WHERE id = {child.id}");
        return new();
    }

    static bool GeneralMode(Child child) => SettingData.DeSerialize(child.settings).GetLearnPartMode();

    /// <summary>
    /// A lesson's own mode wins over the general one: own 0 and general 1 give an effective 0.
    /// Without an own mode, lesson_partMode is -1 and the general one applies.
    /// </summary>
    public static WResponse GetLessonPartMode(Db db, Child child, Fields fields)
    {
        var own = db.Value<int?>($"SELECT mode FROM part_mode WHERE child = {child.id} AND level_id = {fields.Level} AND lesson_id = {fields.Lesson}");
        var general = GeneralMode(child) ? 1 : 0;
        return new GetLessonPartModeResponse
        {
            hasLessonSetting = own is null ? 0 : 1,
            lesson_partMode = own ?? -1,
            learn_partMode = general,
            effective_partMode = own ?? general,
        };
    }

    public static WResponse SetLessonPartMode(Db db, Child child, Fields fields)
    {
        // Replaces an earlier mode of this lesson; the answer is then read back from the table.
        db.Execute($"INSERT OR REPLACE INTO part_mode (child, level_id, lesson_id, mode) VALUES ({child.id}, {fields.Level}, {fields.Lesson}, {fields.Number("learn_partMode", 0, 1)})");
        return GetLessonPartMode(db, child, fields);
    }

    public static WResponse SaveLearnMinutes(Db db, Child child, Fields fields)
    {
        // The day is the one the app names, not the day of the request, so minutes can be reported
        // later for the day they belong to.
        var day = fields.Date("date", Wire.DayFormat);
        // An app left open over the weekend says more than a day has.
        var minutes = Math.Min(fields.Number("minutes", 1, int.MaxValue), DayMinutes);
        // The sum is capped as well as the single report: 1,400 minutes stored and 100 more give
        // 1,440.
        if (IsNews(db, child, fields)) db.Execute($"""
            INSERT INTO study (child, day, minutes) VALUES ({child.id}, {day.ToString(Wire.DayFormat)}, {minutes})
            ON CONFLICT DO UPDATE SET minutes = min(minutes + excluded.minutes, {DayMinutes})
            """);
        return Study<SaveLearnTimeResponse>(db, child, day);
    }

    /// <summary>
    /// Day is the day that counts as today: the one reported for SaveLearnMinutes, the one of the
    /// request for GetGrowthData. The type parameter lets both fill their own kind of answer from
    /// one query.
    /// </summary>
    static T Study<T>(Db db, Child child, DateTime day) where T : SaveLearnTimeResponse, new()
    {
        var today = day.ToString(Wire.DayFormat);
        // Goes back to the Monday of the week: Monday gives -7 % 7 = 0 days, Wednesday -9 % 7 =
        // -2, and Sunday, which is 0 in .NET, -6.
        var monday = day.AddDays(-((int)day.DayOfWeek + 6) % 7).ToString(Wire.DayFormat);
        // Without GROUP BY the query gives exactly one row, so Single also holds for a child that
        // never studied. BETWEEN compares days as text and relies on DayFormat sorting by date.
        return db.Rows<T>($"""
            SELECT count(*) AS total_learn_days, total(minutes) AS total_learn_minutes,
                total(minutes) FILTER (WHERE day BETWEEN {monday} AND {today}) AS week_learn_minutes,
                total(minutes) FILTER (WHERE day = {today}) AS today_learn_minutes
            FROM study WHERE child = {child.id}
            """).Single();
    }

    public static WResponse GetGrowthData(Db db, Child child, Fields fields)
    {
        var growth = Study<GetGrowthDataResponse>(db, child, fields.Now);
        var shares = ShareDays(db, child);
        // Shares yesterday and the day before but none today make a run of 0 + 2 = 2; a share
        // today makes it 3. The first missing day before today ends the count.
        bool Shared(int daysAgo) => shares.Contains(fields.Now.AddDays(-daysAgo).ToString(Wire.DayFormat, CultureInfo.InvariantCulture));
        growth.today_shared = Shared(0) ? 1 : 0;
        growth.total_shares = shares.Count;
        // A run goes on as long as yesterday belongs to it.
        growth.continuous_shares = growth.today_shared + Enumerable.Range(1, shares.Count).TakeWhile(Shared).Count();
        growth.current_points = Points(db, child.id);
        // Counts only what was earned: a negative amount would lower current_points but not this
        // total.
        growth.total_points = db.Value<int>($"SELECT total(amount) FROM point WHERE child = {child.id} AND amount > 0");
        return growth;
    }

    public static WResponse GetTestHistory(Db db, Child child, Fields fields) => new GetTestHistoryResponse
    {
        test_list = db.Rows<TestData>($"SELECT id AS Id, level_id, data, begin_time FROM test WHERE child = {child.id} AND level_id = {fields.Level} ORDER BY id"),
    };

    /// <summary>An attempt is known by its begin: one that goes on is saved again in its place.</summary>
    public static WResponse SetTestHistory(Db db, Child child, Fields fields)
    {
        // The update keeps the row and its id, so an attempt saved again stays at its place in
        // GetTestHistory. The begin is parsed and written anew, because its text is what tells
        // attempts apart.
        db.Execute($"""
            INSERT INTO test (child, level_id, data, begin_time)
            VALUES ({child.id}, {fields.Level}, {fields.Text("data", 20_000)}, {fields.Date("begin_time", Wire.TimeFormat).ToString(Wire.TimeFormat)})
            ON CONFLICT DO UPDATE SET data = excluded.data
            """);
        return new();
    }
}
