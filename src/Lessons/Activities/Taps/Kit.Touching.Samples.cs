/*
 * Builds ready scenes in which words are first told and then touched. The public methods share one
 * path: Script makes the part, Tell gives it its lines, the touchable nodes are laid out by the
 * number of words, and On puts the finished scene on a place. The part holds the same nodes that
 * the scene shows, and it finds lines by index, so the order of the lines has to fit the counts
 * set on the part.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Things are told one after the other; then the child touches whatever it likes and hears it again.</summary>
    public static Node TouchAndHear(IReadOnlyList<Word> words, Place place, bool tutorial = false)
    {
        // The index of the last sentence: 2 for three words.
        var part = Script(new IntroRandomTapPart { introSectionCount = words.Count - 1, isTutorial = tutorial });
        Tell(part, [.. words.Select(w => w.Sentence)]);
        var things = Things(words);
        // Needs at least one word, as the first thing is marked before anything is told.
        things[0].Mark(true);
        var scene = Scene(part, things);
        if (tutorial) (part.firstObj, part.cursorObj) = (things[0], scene.Add(Later(Finger())));
        return On(place, scene);
    }

    /// <summary>The same, and in the end friends say what they think: <c>("bear", "I like the drum!")</c>.</summary>
    public static Node TouchAndHear(IReadOnlyList<Word> words, Place place, params (string Who, string Line)[] friends)
    {
        const string free = "Now touch them and listen!";
        // dNum is also the index of the free line, which follows the words: with five words they
        // take 0 to 4, and it is 5.
        var part = Script(new IntroAnyTapNextIntroPart { dNum = words.Count });
        Tell(part, [.. words.Select(w => (Lesson.Host, w.Sentence)), (Lesson.Host, free), .. friends]);
        // Five words stand 356 apart, from -712 to 712; up to four keep the full 400.
        var step = Math.Min(400, 1780f / words.Count);
        part.transList = [.. words.Select((word, i) => Panel(word.Text, (i - (words.Count - 1) / 2f) * step, 285, step - 50, Math.Min(step - 50, 250), Color.White,
            RightMark(step - 50, Math.Min(step - 50, 250)), Pic(word.Picture, 0, 0, Math.Min(step * .6f, 200))))];
        part.mainTrans = Group("things", 0, 0, World.Width, World.Height, part.transList);
        part.animMap = [.. friends.Select((friend, i) =>
        {
            // Spreads the friends evenly around the middle: two stand at -375 and 375, one alone
            // at 0.
            var x = (i - (friends.Length - 1) / 2f) * 1500 / friends.Length;
            return new AnimMap { t = Group(friend.Who, 0, 0, World.Width, World.Height, Named("stand", Friend(NameOf(friend.Who), x, size: .74f)), Later("anim", Friend(NameOf(friend.Who), x, Pose.Cheer, .74f))) };
        })];
        return On(place, Scene(part, [part.mainTrans, .. part.animMap.Select(a => a.t!)]));
    }

    /// <summary>Written words on a blackboard light up while they are read, and then whenever the child touches them.</summary>
    public static Node TouchTheWords(IReadOnlyList<Word> words)
    {
        // One opening line comes before the words, so word i is line i + 1.
        var part = Script(new IntroAnyNumberTapPart { differentStyleNum = 1 });
        Tell(part, ["Let's read some words.", .. words.Select(w => w.Text + ".")]);
        var columns = words.Count <= 4 ? 2 : 3;
        // The division rounds rows up: seven words in three columns make three rows, each about
        // 147 high.
        var (width, height) = (1340f / columns - 30, Math.Min(230, 500f / ((words.Count + columns - 1) / columns) - 20));
        // From the cell's left edge the picture takes 10 to 130, and the text starts at 135.
        part.itemTansList = [.. words.Select(word => Group(word.Text, 0, 0, width, height,
            new Shape { Color = Color.Clear }, Pic(word.Picture, 70 - width / 2, 0, 120), Text(word.Text, 84, 60, 0, width - 150, height, Color.White, weight: 800)))];
        return On(Place.Classroom, Scene(part, Page(Place.Classroom, Host(Pose.Wave), Big("📖", 200, 100, 460)),
            Later(Group("words", 0, 0, World.Width, World.Height, Blackboard(), Host(),
                Group("rows", BoardMiddle.X, BoardMiddle.Y, 1360, 0, [new Grid { Columns = columns, Cell = new(width, height), Spacing = new(30, 20), FitHeight = true }, .. part.itemTansList])))));
    }

    /// <summary>
    /// Shares its middle with the grid of words, so both move together.
    /// </summary>
    static Node Blackboard() => Group("board", BoardMiddle.X, BoardMiddle.Y, 1430, 566,
        new Shape { Color = "#C08552", Bottom = "#A56B3D", Radius = 40, Shadow = 14, Touchable = false }, new Surface { Material = Material.Timber },
        new Node("surface") { With = { new Shape { Color = "#2F7D5C", Bottom = "#28694E", Radius = 20, Touchable = false } } }.Fill(26));
}
