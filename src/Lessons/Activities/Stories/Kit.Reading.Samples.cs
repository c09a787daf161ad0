using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>A small story in pictures; then its words one by one; and then the child touches them to hear them again.</summary>
    public static Node WatchAndTouch(IReadOnlyList<Word> words, params IReadOnlyList<(string Line, Sprite Picture)> story)
    {
        var track = Spoken(string.Join(" ", story.Select(s => s.Line)));
        var second = track.Length / story.Sum(s => s.Line.Length);
        var part = Script(new AnimateFlow
        {
            _flowData = [.. story.Select((s, i) => new FlowData { _txt = s.Line, _childIndex = i, _timeInterval = i == 0 ? .1f : story[i - 1].Line.Length * second })],
            contentList = ["", .. words.Select(w => w.Sentence)],
            clipList = [track, .. Spoken(words.Select(w => w.Sentence))],
        });
        part._parent = Group("pictures", 200, 90, 700, 700, story.Select(s => Later(Big(s.Picture, 0, 0, 620))));
        var width = Math.Min(420, 1400f / words.Count - 30);
        var letters = OneSize(words.SelectMany(w => w.Text.Split(' ')), width - 30, 90);
        Node[] things = [.. words.Select((word, i) => Panel(word.Text, 200 + SideBySide(words.Count, width + 30).ElementAt(i), 100, width, width * 1.25f, Color.White,
            Later("Hi", RightMark(width, width * 1.25f)), Pic(word.Picture, 0, width * .14f, width * .75f), Text(word.Text, letters, 0, -width * .45f, width - 30, weight: 800)).Calls(part.ClickItem, i + 1))];
        part.itemsList = [null, .. things];
        part.Panel1 = new Node("story") { With = { part._parent } }.Fill();
        part.Panel2 = Later(new Node("things") { With = { things } }.Fill());
        return On(Lesson.Here, Scene(part, part.Panel1, part.Panel2, Host()));
    }

    /// <summary>Friends, animals or things stand side by side. Each begins to dance when its line has been told.</summary>
    public static Node ComeAlive(params IReadOnlyList<(string Who, string Line)> lines)
    {
        var part = Script(new IntroAnglePart());
        Tell(part, [.. lines.Select(l => l.Line)]);
        var size = Math.Min(1, 4f / lines.Count);
        return On(Lesson.Here, Scene(part, lines.Select((l, i) => Group($"{i + 1}", SideBySide(lines.Count, 1740f / lines.Count).ElementAt(i), 0, 0, 0,
            Named("stand", Friend(l.Who, 0, size: size)),
            Later("anim", AsOne(Friend(l.Who, 0, Pose.Cheer, size), new Animator
            {
                Motions = [new() { Name = "hop", Length = .8f, Loop = true, Tracks = [Track.Of(l.Who, Moves.Y, (0, Ground), (.25f, Ground + 70), (.5f, Ground), (.8f, Ground))] }],
            }))))));
    }

    /// <summary>Pages of a reader: they are read aloud, and then the child touches the sentences to hear them: <c>ReadAlong(("🐶", ["I see a dog.", …]), …)</c>.</summary>
    public static Node ReadAlong(params IReadOnlyList<(Sprite Picture, string[] Sentences)> pages)
    {
        const string ask = "Touch a sentence and read it.";
        var part = Script(new IntroReadSentence
        {
            introcount = pages.Count,
            data = [.. pages.Select(p => new RSData { strs = p.Sentences, clips = Spoken(p.Sentences) })],
            read_str = ask,
            read_clip = Spoken(ask),
        });
        // The same book twice: to listen, and to touch.
        return On(Lesson.Here, Scene(part, new[] { false, true }.SelectMany(touch => pages.Select(p => Group("page", 0, 0, World.Width, World.Height,
            Panel("book", 0, 45, 1660, 720, "#FFFDF5", Panel("fold", 0, 0, 8, 660, Color.Mist).Flat()),
            Big(p.Picture, -415, 45, 560),
            Group("sentences", 415, 45, 780, 660, p.Sentences.Select((sentence, i) =>
            {
                var line = Panel($"{i + 1}", 0, (((p.Sentences.Length - 1) / 2f) - i) * 165, 760, 145, touch ? Color.White : Color.Clear, RightMark(760, 145), Text(sentence, 62, 0, 0, 720, 140, weight: 800));
                if (!touch) line.Get<Shape>()!.Shadow = 0;
                return touch ? line.Calls(part.OnBtnClick) : line;
            })))))));
    }
}
