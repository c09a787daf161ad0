/*
 * Builds the lists of practice, listening and film items, and records what a child has practised.
 * Of joins a camp's written lessons with the extras read once from a text file, and the lists of
 * sections and Find both rest on it. The app asks GetLearnCategories for a list, GetLearnContents
 * for the lines of one item, and sends a line's id back to SaveLearnHistory. The rows saved there
 * in the practice table give the counts and passed marks of later answers.
 */
using Kestova.Model;

namespace Kestova.Service;

/// <summary>Speaking practice, things to listen to, films, and the parents' class.</summary>
sealed class Extras(IContentSource? content)
{
    /// <summary>What is beside the camps.</summary>
    public static readonly List<Extra> All = Read();

    static List<Extra> Read()
    {
        var all = new List<Extra>();
        var lines = new List<LessonLine>();
        foreach (var line in Course.Lines("Extras.txt"))
        {
            // A heading has five parts, and only the first four spaces split it, so a title may
            // hold spaces. Any other line with a space is a picture and its sentence, and belongs
            // to the heading above it.
            if (line.Split(' ', 5) is ["#", var camp, var section, var emoji, var title])
            {
                // Where the lessons have their numbers, these come after them.
                var first = section is "flash" or "basic" or "extend" ? LearnData.LessonCount + 1 : 1;
                // The new list goes into the extra and into the variable at once, so the sentences
                // that follow fill an extra already in the result. Numbers count up in file order
                // within a camp and section and become part of Id, which practice rows keep: add
                // new extras after the old ones of their section, or saved practice will point to
                // others.
                all.Add(new(int.Parse(camp), section, first + all.Count(e => e.Camp == int.Parse(camp) && e.Section == section), emoji, title, lines = []));
            }
            else if (line.Split(' ', 2) is [var picture, var sentence]) lines.Add(new(picture, sentence));
        }
        return all;
    }

    /// <summary>What a camp has in a section: first from its lessons.</summary>
    IEnumerable<Extra> Of(int camp, string section) =>
        Course.Taught(content, camp).Select(lesson => Extra.Of(lesson, section)).Where(e => e.Lines.Count > 0).Concat(All.Where(e => e.Camp == camp && e.Section == section));

    /// <summary>A scene that the app plays itself, or what is heard of it.</summary>
    static T Played<T>(LessonWords lesson, Fields fields, int kind, string key, string path) where T : LessonData, new() => new()
    {
        Id = key,
        kind = kind,
        level_id = lesson.Camp,
        lesson_id = lesson.Lesson,
        img = Pictures.Address(fields.Host, lesson.Emoji),
        title = $"{lesson.Lesson}. {lesson.Title}",
        path = fields.Host + path,
    };

    static LessonData Scene(LessonWords lesson, Fields fields, int kind, string key, string scene) => Played<LessonData>(lesson, fields, kind, key, "/content/scene/" + scene);

    static AudioLessonData Heard(AudioLessonData item)
    {
        item.audio_file = item.title;
        return item;
    }

    public WResponse GetLearnCategories(Db db, Child child, Fields fields)
    {
        var level = fields.Level;
        var lessons = Course.Taught(content, level).ToArray();
        // Called only for lessons that Taught gave. Without content there are none, so content is
        // not null here.
        string Story(LessonWords lesson) => content!.Story(level, lesson.Lesson);
        List<AudioLessonData> Sounds(string section) => [.. Of(level, section).Select(e => Heard(e.Item<AudioLessonData>(fields.Host, LessonMedia.Address(fields.Host, LessonMedia.Sound(e.Camp, e.Text)))))];
        List<OralBaseLessonData> Speaking(string section) => [.. Of(level, section).Select(e =>
        {
            var item = e.Item<OralBaseLessonData>(fields.Host, "");
            // Counts days, not lines: four lines practised on one day and one on the next give 2.
            item.learnCnt = db.Value<int>($"SELECT count(DISTINCT day) FROM practice WHERE child = {child.id} AND lesson = {e.Id}");
            return item;
        })];
        return fields.Number("kind", 0, 5) switch
        {
            0 => Counted(db, fields, child, new OralBasicLessonResponse { basic = Speaking("basic"), situational = Speaking("situational") }),
            1 => Counted(db, fields, child, new OralFlashLessonResponse { flash = Speaking("flash") }),
            2 => Counted(db, fields, child, new OralExtendLessonResponse { extend = Speaking("extend") }),
            3 => new GetParentClassVideoResponse { video = [.. lessons.Select(l => Scene(l, fields, 3, l.HomeKey, l.HomeKey))] },
            4 => new GetAudioLessonResponse
            {
                lecture_audio = [.. lessons.Select(l => Heard(Played<AudioLessonData>(l, fields, 4, l.Key, "/media/" + LessonMedia.Story(Story(l))))), .. Sounds("lecture")],
                raz = Sounds("raz"),
            },
            _ => new GetVideoLessonResponse
            {
                treasure_animation =
                [
                    .. lessons.Select(l => Scene(l, fields, 5, l.Key, Story(l))),
                    .. Course.Films.Where(f => f.Camp == level).Select(f =>
                    {
                        var film = Scene(f, fields, 5, f.FilmKey, f.FilmKey);
                        // Scene puts the number before the title, as in "3. Title"; a film shows
                        // its title alone.
                        film.title = f.Title;
                        return film;
                    }),
                ],
            },
        };
    }

    /// <summary>
    /// Fills all three pairs of counts, whichever list was asked for. An aggregate gives one row
    /// even when nothing matches, so Single holds and a new child gets zeros.
    /// </summary>
    static WResponse Counted(Db db, Fields fields, Child child, OralBaseLessonResponse answer)
    {
        (int, int) Count(int kind) => db.Rows(
            $"SELECT count(*), count(*) FILTER (WHERE day = {fields.DayText}) FROM practice WHERE child = {child.id} AND kind = {kind}", r => (r.GetInt32(0), r.GetInt32(1))).Single();
        (answer.total_picture, answer.today_picture) = Count(0);
        (answer.total_flash, answer.today_flash) = Count(1);
        (answer.total_extend, answer.today_extend) = Count(2);
        return answer;
    }

    public WResponse GetLearnContents(Db db, Child child, Fields fields)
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
                item.sentence = line.Text;
                item.img_file = item.thumb_file = lesson.From is { } from ? LessonMedia.Address(host, LessonMedia.Picture(from, line.Picture), from) : Pictures.Address(host, line.Picture);
                item.audio_file = LessonMedia.Address(host, LessonMedia.Sound(lesson.Camp, line.Text), lesson.From);
                item.isactive = true;
                // A new day counts anew.
                item.passed = today.Contains(item.Id) ? 1 : 0;
                return item;
            })],
        };
    }

    Extra Find(Fields fields)
    {
        var place = (fields.Number("kind", 0, 5), fields.Number("pb_type", 0, 1));
        // A pair that is no section, such as kind 3 with pb_type 0, gives a null key. No extra has
        // lines for that, so the search below ends in the refusal of lesson_id.
        var section = Extra.Sections.FirstOrDefault(s => s.Value == place).Key;
        return Of(fields.Level, section).FirstOrDefault(e => e.Number == fields.Number("lesson_id", 1, 100)) ?? throw Refusal.BadField("lesson_id");
    }

    public WResponse SaveLearnHistory(Db db, Child child, Fields fields)
    {
        var (lesson, line) = (Find(fields), fields.Text("content_id"));
        // Only ids that GetLearnContents gives for this extra are accepted: with four lines, those
        // ending in -1 to -4, but not -0 or -5.
        if (!Enumerable.Range(1, lesson.Lines.Count).Any(i => line == $"{lesson.Id}-{i}")) throw Refusal.BadField("content_id");
        // When a unique key already holds the row, OR IGNORE keeps the old one without an error,
        // and the app gets the same answer. The lesson column feeds learnCnt, and kind feeds
        // Counted.
        db.Execute($"INSERT OR IGNORE INTO practice (child, day, content, lesson, kind) VALUES ({child.id}, {fields.DayText}, {line}, {lesson.Id}, {lesson.Place.Kind})");
        return new();
    }
}
