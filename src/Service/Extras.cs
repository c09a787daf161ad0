using Kestova.Model;

namespace Kestova.Service;

/// <summary>One lesson beside the camps: sentences, each with its picture.</summary>
sealed record Extra(int Camp, string Section, int Number, string Emoji, string Title)
{
    public List<(string Emoji, string Sentence)> Lines { get; } = [];

    public string Id => $"{Camp}-{Section}-{Number}";

    public (int Kind, int Type) Place => Extras.Sections[Section];

    public string Text => string.Join(' ', Lines.Select(l => l.Sentence));

    /// <summary>Fills what the items of all lists share.</summary>
    public T Item<T>(string host, string path) where T : BaseLessonData, new() => new()
    {
        Id = Id,
        kind = Place.Kind,
        pb_type = Place.Type,
        level_id = Camp,
        lesson_id = Number,
        img = Pictures.Address(host, Emoji),
        title = Title,
        path = path,
    };
}

/// <summary>Speaking practice, things to listen to, films, and the parents' class.</summary>
static class Extras
{
    /// <summary>The sections of the file, by the numbers that the app knows them by.</summary>
    public static readonly Dictionary<string, (int Kind, int Type)> Sections = new()
    {
        ["basic"] = (0, 0),
        ["situational"] = (0, 1),
        ["flash"] = (1, 0),
        ["extend"] = (2, 0),
        ["lecture"] = (4, 0),
        ["raz"] = (4, 1),
        ["video"] = (5, 0),
    };

    public static readonly List<Extra> All = Read();

    // Lectures and picture books are heard as a whole, too.
    static readonly HashSet<string> sounds =
        [.. All.SelectMany(e => e.Lines.Select(l => l.Sentence)).Concat(All.Where(e => e.Section is "lecture" or "raz").Select(e => e.Text)).Select(Sound)];

    /// <summary>The words that the camps teach.</summary>
    public static IEnumerable<string> Words => All.Where(e => e.Section == "flash").SelectMany(e => e.Lines).Select(l => l.Sentence.Trim('.')).Distinct();

    public static IEnumerable<string> Lines(string name)
    {
        using var file = new StreamReader(typeof(Extras).Assembly.GetManifestResourceStream(name)!);
        while (file.ReadLine() is { } line) yield return line;
    }

    // First what the camps' own lessons say.
    static List<Extra> Read()
    {
        var all = new List<Extra>();
        foreach (var line in Lines("Speaking.txt").Concat(Lines("Extras.txt")))
        {
            if (line.Split(' ', 5) is ["#", var camp, var section, var emoji, var title])
            {
                all.Add(new(int.Parse(camp), section, 1 + all.Count(e => e.Camp == int.Parse(camp) && e.Section == section), emoji, title));
            }
            else if (line.Split(' ', 2) is [var picture, var sentence]) all[^1].Lines.Add((picture.Replace('_', ' '), sentence));
        }
        return all;
    }

    static readonly Dictionary<string, string> pictures = All.SelectMany(e => e.Lines).Select(l => l.Emoji).Distinct().ToDictionary(Pictures.Name);

    /// <summary>The lessons' own picture for what no emoji shows, such as "picture/blackboard G".</summary>
    public static string? Drawing(string name) => pictures.TryGetValue(name, out var picture) ? $"picture/{picture}" : null;

    static string Sound(string text) => $"say/slt/{text}.wav";

    static string Spoken(string host, string text) => $"{host}/media/say/slt/{Uri.EscapeDataString(text)}.wav";

    /// <summary>Any web page can ask for a sound: nothing is said but what a lesson holds.</summary>
    public static bool MaySay(string name) => sounds.Contains(name) || name.StartsWith("story/", StringComparison.Ordinal);

    /// <summary>The names of all sounds and of those pictures that no emoji shows.</summary>
    public static IEnumerable<string> Media(IContentSource content, string emoji) =>
    [
        .. sounds,
        .. from camp in Enumerable.Range(1, Course.Camps)
           from lesson in Enumerable.Range(1, LearnData.LessonCount)
           where content.Lesson(camp, lesson) is not null
           select Story(content.Story(camp, lesson)),
        .. from picture in pictures where Pictures.Find(emoji, picture.Key) is null select Drawing(picture.Key),
    ];

    static string Story(string key) => $"story/{key}.wav";

    /// <summary>The stories of a camp's written lessons; the address follows from the story's key.</summary>
    static IEnumerable<T> Stories<T>(IContentSource? content, Fields fields, int kind, Func<string, string> address) where T : LessonData, new()
    {
        foreach (var lesson in Enumerable.Range(1, LearnData.LessonCount))
        {
            var key = $"C{fields.Level}_L{lesson:00}";
            if (content?.Lesson(fields.Level, lesson) is not var (title, emoji)) continue;
            yield return new() { Id = key, kind = kind, level_id = fields.Level, lesson_id = lesson, img = Pictures.Address(fields.Host, emoji), title = $"{lesson}. {title}", path = fields.Host + address(content.Story(fields.Level, lesson)) };
        }
    }

    public static WResponse GetLearnCategories(IContentSource? content, Db db, Child child, Fields fields)
    {
        var (level, host) = (fields.Level, fields.Host);
        IEnumerable<Extra> Of(string section) => All.Where(e => e.Camp == level && e.Section == section);
        List<AudioLessonData> Sounds(string section) => [.. Of(section).Select(e =>
        {
            var item = e.Item<AudioLessonData>(host, Spoken(host, e.Text));
            item.audio_file = e.Title;
            return item;
        })];
        // The app plays the scenes itself.
        LessonData Played(LessonWords film, int kind, string key, string title) => new()
        {
            Id = key, kind = kind, level_id = level, lesson_id = film.Lesson, img = Pictures.Address(host, film.Emoji), title = title, path = $"{host}/content/scene/{key}",
        };
        IEnumerable<LessonData> Films() => Course.Films.Where(f => f.Camp == level).Select(f => Played(f, 5, f.FilmKey, f.Title));
        IEnumerable<LessonData> Lessons(int kind) => Stories<LessonData>(content, fields, kind, key => "/content/scene/" + key);
        List<AudioLessonData> Told() => [.. Stories<AudioLessonData>(content, fields, 4, key => "/media/" + Story(key)).Select(item =>
        {
            item.audio_file = item.title;
            return item;
        })];
        List<OralBaseLessonData> Speaking(string section) => [.. Of(section).Select(e =>
        {
            var item = e.Item<OralBaseLessonData>(host, "");
            item.learnCnt = db.Value<int>($"SELECT count(DISTINCT day) FROM practice WHERE child = {child.id} AND lesson = {e.Id}");
            return item;
        })];
        return fields.Number("kind", 0, 5) switch
        {
            0 => Counted(db, fields, child, new OralBasicLessonResponse { basic = Speaking("basic"), situational = Speaking("situational") }),
            1 => Counted(db, fields, child, new OralFlashLessonResponse { flash = Speaking("flash") }),
            2 => Counted(db, fields, child, new OralExtendLessonResponse { extend = Speaking("extend") }),
            3 => new GetParentClassVideoResponse { video = [.. Course.Taught.Where(l => l.Camp == level).Select(l => Played(l, 3, l.HomeKey, $"{l.Lesson}. {l.Title}"))] },
            4 => new GetAudioLessonResponse { lecture_audio = [.. Told(), .. Sounds("lecture")], raz = Sounds("raz") },
            _ => new GetVideoLessonResponse { treasure_animation = [.. Lessons(5), .. Films()] },
        };
    }

    static WResponse Counted(Db db, Fields fields, Child child, OralBaseLessonResponse answer)
    {
        (int, int) Count(int kind) => db.Rows(
            $"SELECT count(*), count(*) FILTER (WHERE day = {fields.DayText}) FROM practice WHERE child = {child.id} AND kind = {kind}", r => (r.GetInt32(0), r.GetInt32(1))).Single();
        (answer.total_picture, answer.today_picture) = Count(0);
        (answer.total_flash, answer.today_flash) = Count(1);
        (answer.total_extend, answer.today_extend) = Count(2);
        return answer;
    }

    public static WResponse GetLearnContents(Db db, Child child, Fields fields)
    {
        var (lesson, host) = (Find(fields), fields.Host);
        var today = db.Rows($"SELECT content FROM practice WHERE child = {child.id} AND day = {fields.DayText}", r => r.GetString(0));
        return new OralLessonDataResponse
        {
            info = [.. lesson.Lines.Select((line, i) =>
            {
                var item = lesson.Item<OralLessonData>(host, "");
                item.Id = $"{lesson.Id}-{i + 1}";
                item.part_id = i + 1;
                item.sentence = line.Sentence;
                item.img_file = item.thumb_file = Pictures.Address(host, line.Emoji);
                item.audio_file = Spoken(host, line.Sentence);
                item.isactive = true;
                // A new day counts anew.
                item.passed = today.Contains(item.Id) ? 1 : 0;
                return item;
            })],
        };
    }

    static Extra Find(Fields fields)
    {
        var place = (fields.Number("kind", 0, 5), fields.Number("pb_type", 0, 1));
        return All.Find(e => e.Place == place && e.Camp == fields.Level && e.Number == fields.Number("lesson_id", 1, 100)) ?? throw Refusal.BadField("lesson_id");
    }

    public static WResponse SaveLearnHistory(Db db, Child child, Fields fields)
    {
        var (lesson, content) = (Find(fields), fields.Text("content_id"));
        if (!Enumerable.Range(1, lesson.Lines.Count).Any(i => content == $"{lesson.Id}-{i}")) throw Refusal.BadField("content_id");
        db.Execute($"INSERT OR IGNORE INTO practice (child, day, content, lesson, kind) VALUES ({child.id}, {fields.DayText}, {content}, {lesson.Id}, {lesson.Place.Kind})");
        return new();
    }
}
