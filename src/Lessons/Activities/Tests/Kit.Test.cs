using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Camp tests: Test(group, group, …). Each call below makes one group of questions of one kind.
public static partial class Kit
{
    /// <summary>A group of a camp test: an activity with a question for each of its lines.</summary>
    public static Node TestGroup(TestPart part, params IEnumerable<IPiece?> with) => Later(Scene(part, with));

    /// <summary>A camp test, group after group. It is as much as a whole lesson, so all processors build it.</summary>
    public static Node Test(params Func<Node>[] groups) => Test(Lesson.BuildAll(groups));

    public static Node Test(params Node[] groups)
    {
        var content = new stTestContent { total_count = 0 };
        foreach (var group in groups)
        {
            var count = group.Get<TestPart>()!.QuestionCount;
            content.child_list.Add(new() { index = content.total_count, count = count, parent = group });
            content.total_count += count;
        }
        return new Node { With = { new TestManage { m_TestContent = content }, groups } }.Fill();
    }

    public static Node Asked(TestPart part, IReadOnlyList<string> lines, params IEnumerable<IPiece?> with)
    {
        part.contentList = [.. lines];
        part.clipList = Spoken(lines);
        part._isRightSound = true;
        return TestGroup(part, with);
    }

    static Node Asking(TestPart part, IEnumerable<string> lines, params IEnumerable<IPiece?> with) => On(Lesson.Here, Asked(part, [.. lines], with));

    /// <summary>Each question has things of its own; those of the others stay away.</summary>
    public static Node Own(TestPart part, IEnumerable<Node> each)
    {
        part.isRelated = true;
        return part._relatedParent = Group("questions", 0, 0, World.Width, World.Height, each.Select(Later));
    }

    /// <summary>Find the number and dial it.</summary>
    public static Node TestDial(params IReadOnlyList<Contact> people)
    {
        var phone = Phone(520, 30);
        var part = Script(new TestDialPart
        {
            problems = [.. people.Select(p => Ask(p.Question, p.Number))],
            _phonedials = KeysOf(phone),
            _dialAudios = Tones(),
            _curNumberTxt = phone["display"].Get<Label>(),
            _callResults = [.. people.Select(p => new CallResult { right_restxt = p.Reply, right_resAudio = Spoken(p.Reply, p.Who), wrong_restxt = "Sorry, wrong number!", wrong_resAudio = Spoken("Sorry, wrong number!") })],
        });
        return Asking(part, people.Select(p => p.Question), PhoneBook(people).At(-640, 30), Host(Pose.Hold, "📱").At(-65, Ground), phone);
    }

    /// <summary>Dip the brush into the right colour and paint the thing: <c>TestPaint(("frog", "🐸", "green"), …)</c>.</summary>
    public static Node TestPaint(params IReadOnlyList<(string Name, Sprite Picture, string Colour)> things)
    {
        string[] paints = [.. new[] { "red", "orange", "yellow", "green", "blue", "purple" }.Union(things.Select(t => t.Colour))];
        var part = Script(new TestColorPalette { colorAnswers = [.. things.Select(t => Array.IndexOf(paints, t.Colour))], brushTrans = Brush(paints), wrongSignTrans = WrongSign(200) });
        part.itemsTrans = [.. PaleThings([.. things.Select(t => (t.Name, t.Picture))]).Select((thing, i) => thing.Calls(part.ClickItem, i))];
        part.colorPaletteTrans = Group("palette", 0, 0, World.Width, World.Height, Pots(paints).Select((pot, i) => pot.Calls(part.ClickColor, i)));
        return Asking(part, things.Select(t => $"What colour is the {t.Name}? Paint it!"), [Host(), .. part.itemsTrans, part.colorPaletteTrans, part.wrongSignTrans, part.brushTrans]);
    }
}
