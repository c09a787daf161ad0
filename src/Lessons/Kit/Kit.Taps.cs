using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
    static readonly Color[] paints = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, "#9B6BDF", "#8A5A3C", Color.Ink];

    // Buttons.

    /// <summary>A button that carries its name, or a picture, and the marks of an answer.</summary>
    public static Node AnswerButton(string name, float x, float y, float width = 330, float height = 130, Color? color = null, Sprite? picture = null)
    {
        var button = TextButton(name, name, x, y, width, height, color ?? Color.Blue, picture: picture);
        button.Add(RightMark(width, height));
        button.Add(WrongSign(height * .8f));
        return button;
    }

    /// <summary>Answer buttons side by side. Each tells the part its own name.</summary>
    public static Node ButtonPanel(IntroTapPart part, IReadOnlyList<string> answers, float y = -140)
    {
        var width = Math.Min(400, 1500f / answers.Count - 50);
        return Group("buttons", 0, y, 1600, 150, [new Row { Spacing = new(50, 0) }, .. answers.Select(answer =>
        {
            var button = AnswerButton(answer, 0, 0, width);
            button.Get<Button>()!.Clicked.Add(part.buttonCallBack, button);
            return button;
        })]);
    }

    /// <summary>Pictures in a row are told one after the other and then asked for with buttons below them.</summary>
    public static Node TellAndAsk(IReadOnlyList<Word> words)
    {
        // The questions come in another order than the sentences.
        Word[] asked = [.. Enumerable.Range(1, words.Count).Select(i => words[i * 2 % words.Count]).Distinct()];
        string[] lines = [.. words.Select(w => w.Sentence), .. asked.Select(w => w.Question)];
        var part = new IntroTapPart
        {
            contentList = lines,
            clipList = Spoken(lines),
            introSectionCount = words.Count - 1,
            answerList = [.. asked.Select(w => w.Text)],
            isButtonGroup = true,
        };
        var width = Math.Min(350, 1640f / words.Count - 45);
        var scene = Scene(part, words.Select((word, i) =>
        {
            var card = Panel(word.Text, (i - (words.Count - 1) / 2f) * (width + 45), 160, width, width, Color.White, RightMark(width, width), Pic(word.Picture, 0, 0, width * .72f));
            card["right"].Active = i == 0;
            return card;
        }));
        var buttons = scene.Add(ButtonPanel(part, [.. words.Select(w => w.Text)]));
        buttons.Hide();
        return scene;
    }

    /// <summary>Before a card quiz begins, a pointer taps the first answer. The line should last four seconds, as the pointer does.</summary>
    public static Node WithTutorial(Node scene, string line, string answer)
    {
        var part = scene.Get<CardQuizPart>()!;
        part.isTutorial = true;
        part.problems = [Ask(line, answer), .. part.problems];
        part.firstObj = part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == answer)];
        part.cursorObj = scene.Add(Pic("👆", 0, -170, 170));
        return scene;
    }

    // Dialogues.

    /// <summary>Who speaks, with which voice, and from which side.</summary>
    public sealed record Speaking(Sprite Face, string Voice);

    /// <summary>
    /// Two friends talk. Each line shows in a bubble what it is about, and a light glows behind the one who speaks. A question leads on to its answer by itself.
    /// </summary>
    public static Node Dialogue(Speaking left, Speaking right, params (Speaking Who, string Line, Sprite About)[] lines)
    {
        var part = new TalkPart { talks = [.. lines.Select(l => Turn((l.Who.Voice, l.Line)))] };
        for (var i = 0; i < lines.Length - 1; i++) part.talks[i].keepPlaying = lines[i].Line.EndsWith('?');
        return Scene(part, lines.Select((line, i) =>
        {
            var side = line.Who == left ? -1 : 1;
            var talk = Group($"talk {i + 1}", 0, 30, 1700, 700,
                Glow(side * 560),
                Pic(left.Face, -560, 0, 440),
                Pic(right.Face, 560, 0, 440),
                Group("bubble", side * 60, 170, 460, 400, new PopUp(),
                    Pill("tail 1", side * 225, -170, 60, 60, Color.White),
                    Pill("tail 2", side * 270, -225, 34, 34, Color.White),
                    Panel("cloud", 0, 0, 440, 360, Color.White, Pic(line.About, 0, 0, 250))));
            talk.Active = i == 0;
            return talk;
        }));
    }

    static Node Glow(float x)
    {
        var glow = Group("mouth", x, 0, 540, 540,
            new Animator { Motions = [new() { Name = "speak", Length = .7f, Loop = true, Tracks = [Track.Of("light", Moves.Scale, (0, .9f), (.35f, 1), (.7f, .9f))] }] },
            Pill("light", 0, 0, 520, 520, Color.Yellow.Fade(.55f)));
        glow.Hide();
        return glow;
    }

    // Painting and writing.

    /// <summary>A white board to paint on, with a row of colours below it.</summary>
    public static Node PaintBoard(float x, float y, float width, float height)
    {
        var pen = new MouseDraw { penRadius = 9, penColour = paints[0], isRound = true };
        var board = Panel("board", x, y, width, height, Color.White, new Node("canvas") { With = { new Mask { Radius = 30 }, pen } }.Fill(14));
        var step = width / paints.Length;
        for (var i = 0; i < paints.Length; i++)
        {
            var pot = RoundButton($"paint {i + 1}", "", (i - (paints.Length - 1) / 2f) * step, -height / 2 - 60, 84, paints[i]);
            pot.Get<Button>()!.Clicked.Add(pen.SetPenColour, paints[i]);
            board.Add(pot);
        }
        return board;
    }

    /// <summary>Writes each letter and then shows a word that begins with it: <c>("Aa", apple)</c>.</summary>
    public static Node Tracing(params (string Letters, Word Word)[] pages)
    {
        var pencil = Pic("✏️", 0, 0, 170);
        pencil.Hide();
        var pen = new WritePen { penRadius = 17, penColour = Color.Orange, isRound = true, penPointer = pencil };
        var guide = new LetterGuide();
        var reward = Panel("reward", 660, 90, 420, 500, Color.White, new PopUp(), Pic(pages[0].Word.Picture, 0, 0, 330));
        reward.Hide();
        var part = new TracePart
        {
            pen = pen,
            guide = guide,
            reward = reward,
            cards = [.. pages.Select(p => new Card
            {
                _identifier = p.Letters,
                _sprite = p.Word.Picture,
                _description = $"Let's write {p.Letters}.",
                _audio = Spoken($"Let's write the letter {p.Letters[0]}."),
                _rightdescription = p.Word.Sentence,
                _rightaudio = Spoken(p.Word.Sentence),
            })],
        };
        return Scene(part,
            Panel("page", -150, 90, 1120, 620, Color.White, Group("guide", 0, 0, 1040, 560, guide)),
            reward,
            new Node("sheet") { With = { pen } }.Fill(),
            pencil);
    }

    // Camp tests.

    /// <summary>A group of a camp test: an activity with a question for each of its lines.</summary>
    public static Node TestGroup(TestPart part, params IEnumerable<IPiece?> with)
    {
        var group = Scene(part, with);
        group.Hide();
        return group;
    }

    /// <summary>A group that asks for each word's card.</summary>
    public static Node TestCards(IReadOnlyList<Word> words, string? intro = null)
    {
        var row = CardRow(words.Count);
        var part = new TestOneTapPart2 { contentList = [.. words.Select(w => w.Question)], clipList = Spoken(words.Select(w => w.Question)), _Answers = [.. words.Select(w => w.Text)] };
        if (intro is not null) (part.isIntro, part.IntroContentList, part.IntroClipList) = (true, [intro], Spoken([intro]));
        for (var i = 0; i < words.Count; i++)
        {
            // The cards stand in another order than the questions.
            var word = words[(i + 1) % words.Count];
            var card = row[i];
            card.Name = word.Text;
            card.Child(1)!["Image"].Get<Picture>()!.Sprite = word.Picture;
            card.Add(new Button()).Clicked.Add(part.OnCardClick, card);
        }
        return TestGroup(part, row);
    }

    /// <summary>A camp test, group after group.</summary>
    public static Node Test(params Node[] groups)
    {
        var content = new stTestContent { total_count = 0 };
        foreach (var group in groups)
        {
            var count = group.Get<TestPart>()!.contentList.Length;
            content.child_list.Add(new() { index = content.total_count, count = count, parent = group });
            content.total_count += count;
        }
        return new Node { With = { new TestManage { m_TestContent = content }, groups } }.Fill();
    }
}
