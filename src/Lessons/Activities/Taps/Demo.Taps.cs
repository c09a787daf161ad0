/*
 * Builds further activities for Demo and defines the parts that run three of them. The builder
 * methods create the nodes and fill the public fields of a part before handing it to Scene.
 * DemoGap and DemoTyping then work alike: a question is shown, isOpen lets answers through, and a
 * right one runs steps that praise, raise the counter and either ask again or finish the part.
 * DemoPainting only adds the wiping of the canvas to its base.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public sealed partial class Demo
{
    /// <summary>
    /// The order matters to photos, which takes sky[..2] and lists its pages for the sun first and
    /// the moon second.
    /// </summary>
    static readonly Word[] sky =
    [
        new("sun", "☀️", "The sun shines in the day.", "What shines in the day?"),
        new("moon", "🌙", "The moon comes out at night.", "What comes out at night?"),
        new("cloud", "☁️", "Rain falls from the cloud.", "Where does the rain come from?"),
    ];

    /// <summary>A pointer shows how to answer before the child plays.</summary>
    public Node tutorial() => WithTutorial(TapTheCard(words), "Where is the apple? Look, here it is! Now it is your turn.", "apple");

    public Node tap() => TellAndAsk(sky);

    /// <summary>Somebody does what the sentence tells, and in its photo something has come of it.</summary>
    public Node photos() => TellAndAsk(sky[..2],
    [
        Page(Place.Beach, Big("☀️", 260, 60, 180), Friend("bear", 40, Pose.Dance, .8f, wears: "👒")),
        Page(new Backdrop(Place.Hills, Mood.Night), Big("🌙", 260, 60, 170), Friend("owl", 40, Pose.Wave, .8f)),
    ],
    [
        Page(Place.Beach, Friend("bear", 0, Pose.Lie, 1.2f).Does(Pose.Run, 1), Pic("☀️", 260, 260, 260)),
        Page(new Backdrop(Place.Hills, Mood.Night), Friend("owl", 0, Pose.SleepInBed, 1.1f), Pic("🌙", 0, 330, 200).Moves(-60, 60, .3f)),
    ]);

    /// <summary>
    /// The range needs at least eight words in ten.
    /// </summary>
    public Node many_photos() => On(Place.Night, TellAndAsk(ten[..8]));

    public Node dialogue()
    {
        const string bear = "bear", rabbit = "rabbit";
        return Dialogue(
            (bear, "Good morning! What is that?", "❓"),
            (rabbit, "It is a carrot.", "🥕"),
            (bear, "Do you like carrots?", "🥕"),
            (rabbit, "Yes, I do! I eat one every day.", "😋"),
            (bear, "I like honey.", "🍯"),
            (rabbit, "Let's eat together!", "🧺"));
    }

    /// <summary>Tap a word, then the gap where it belongs.</summary>
    public Node gap()
    {
        (string Word, Sprite Picture)[] choices = [("milk", "🥛"), ("ball", "⚽"), ("shoes", "👟")];
        var part = new DemoGap
        {
            sentences = ["The cat drinks …", "I kick the …", "Dad puts on his …"],
            answers = [0, 1, 2],
            words = [.. choices.Select(c => c.Word)],
        };
        // DemoGap reaches the question mark as child 0 and the picture as child 1, so these two
        // must stay first. The milk is replaced by the sprite of the chosen card.
        var slot = Panel("gap", 500, 0, 230, 230, Color.Mist, Text("?", 130, 0, 0, 200, color: Color.SoftInk), Pic("🥛", 0, 0, 180), RightMark(230, 230), WrongSign(150), new Button());
        slot.Child(1)!.Hide();
        slot.Add(new C_Btn_Slot { x_Obj = slot["wrong"], r_Obj = slot["right"] });
        var sentence = Text("", 84, -130, 0, 900);
        (part.sentence, part.gap) = (sentence.Get<Label>(), slot);
        // Cards are added in the order of choices, so a card's position, its idx and its index in
        // words agree.
        var row = Group("words", 0, -80, 1500, 280, new Row { Spacing = new(70, 0) });
        for (var i = 0; i < choices.Length; i++)
        {
            var card = CardNode(choices[i].Word, 270, 270);
            card["face"].ShowFace(choices[i].Picture, choices[i].Word);
            card.Add(new Button());
            card.Add(new C_Btn_Sel { idx = i, x_Obj = card["wrong"] });
            row.Add(card);
        }
        part.choices = row;
        return Scene(part, Panel("line", 0, 245, 1400, 290, Color.White, sentence, slot), row);
    }

    /// <summary>Say what you see: type the word.</summary>
    public Node typing()
    {
        var line = TypingLine(out _, -110, -130, 620, 12);
        // Answers are written in small letters because the typed text is lowered before it is
        // compared. The pictures below follow the same order.
        var part = new DemoTyping { problems = [Ask("What is this? Type the word.", "cat"), Ask("It is hot and yellow. Type the word.", "sun"), Ask("It says woof. Type the word.", "dog")] };
        part.pictures = Group("pictures", 0, 165, 420, 420, [new PopUp(), .. new Sprite[] { "🐱", "☀️", "🐶" }.Select(p => Pic(p, 0, 0, 400))]);
        var send = RoundButton("send", "check", 330, -130, 170, Color.Green);
        // Both marks must be on the line before the submit button looks them up by name.
        line.Add(WrongSign(130));
        line.Add(RightMark(620, 170));
        send.Add(new C_Btn_Submit { lineEdit = [line["word"]], x_Obj = line["wrong"], r_Obj = line["right"] });
        return Scene(part, part.pictures, line, send);
    }

    /// <summary>Look at the picture and paint one like it.</summary>
    public Node painting()
    {
        var part = new DemoPainting();
        Tell(part, "Let's paint a red apple.", "Now paint a yellow sun.", "Paint a blue fish.");
        var scene = Scene(part, new Sprite[] { "🍎", "🌞", "🐟" }.Select(picture => Page(Place.Classroom, Host(holds: picture))));
        // The board is added to the scene and not to a page, so one canvas serves all three
        // pictures.
        scene.Add(PaintBoard(205, 150, 1330, 660));
        return scene;
    }

    public Node tracing() => Tracing(
        ("A", new("apple", "🍎", "A is for apple.", "")),
        ("b", new("ball", "⚽", "B is for ball.", "")),
        ("Cc", new("cat", "🐱", "C is for cat.", "")));
}

/// <summary>Fills the gap of a sentence with the word that was tapped before.</summary>
public sealed class DemoGap : C2_Level
{
    public string[] sentences = [], words = [];
    public int[] answers = [];
    public Label? sentence;
    public Node? gap, choices;

    /// <summary>
    /// Index of the current sentence. After the last one it equals sentences.Length, and isOpen is
    /// false by then, so a tap on the gap can't read past the end.
    /// </summary>
    int at;

    public override int Present => at;

    /// <summary>
    /// True from the end of the spoken question until a right answer. It keeps a second tap during
    /// the praise from running Right twice and skipping a sentence.
    /// </summary>
    bool isOpen;

    protected override void OnStart()
    {
        Buttons(false);
        Run(Ask());
    }

    Steps Ask()
    {
        sentence!.Text = sentences[at];
        (gap!.Child(0)!.Active, gap.Child(1)!.Active) = (true, false);
        // No word is chosen, as -1 matches no card; Mark must follow to take away the old frame.
        sel_Idx = -1;
        Mark();
        // The gap is spoken as "what": "The cat drinks what? Tap the word and then the gap."
        yield return Say($"{sentences[at].Replace("…", "what")}? Tap the word and then the gap.");
        isOpen = true;
    }

    public override void OnClick_Sel_Btn() => Mark();

    // The chosen word wears a yellow frame.
    void Mark()
    {
        for (var i = 0; i < choices!.Children.Count; i++)
            if (choices[i].Get<Shape>() is { } card) (card.Border, card.BorderColor) = (i == sel_Idx ? 14 : 0, Color.Yellow);
    }

    public override void OnClick_Slot_Btn()
    {
        // A wrong word changes neither at nor isOpen, so the child can try again.
        if (!isOpen || sel_Idx < 0) return;
        if (sel_Idx == answers[at]) Run(Right());
        else
        {
            Player.PlayWrongClickClip();
            gap!.Get<C_Btn_Slot>()!.Wrong();
        }
    }

    Steps Right()
    {
        isOpen = false;
        Player.PlayRightClickClip();
        (gap!.Child(0)!.Active, gap.Child(1)!.Active) = (false, true);
        // Copies the picture off the chosen card, which has to happen before Ask resets sel_Idx.
        gap.Child(1)!.Get<Picture>()!.Sprite = choices![sel_Idx].Child(1)!["Image"].Get<Picture>()!.Sprite;
        gap.Get<C_Btn_Slot>()!.Right();
        yield return .6f;
        yield return Say(sentences[at].Replace("…", words[sel_Idx]) + ".");
        yield return 1;
        // With three sentences, at becomes 1 and 2 and asks again; at 3 the part is finished.
        if (++at < sentences.Length) Run(Ask());
        else FinishPart();
    }
}

/// <summary>One picture after the other, named by typing.</summary>
public sealed class DemoTyping : InputFieldPart
{
    public Question[] problems = [];
    public Node? pictures;

    int at;

    public override int Present => at;

    bool isOpen;

    public override void Init_Screen()
    {
        Buttons(false);
        Show();
    }

    void Show()
    {
        pictures!.Children.ShowOnly(at);
        // Nothing waits for the narration, so the child may answer while the question is still
        // being told, unlike in DemoGap.
        Narrate(problems[at]._questionText, problems[at]._questionAudio);
        isOpen = true;
    }

    public override void OnClick_Submit_Btn()
    {
        if (!isOpen) return;
        var button = Node.Below<C_Btn_Submit>()!;
        // " Cat " counts as "cat"; an empty line is simply a wrong answer.
        if (temp[0].Trim().ToLowerInvariant() == problems[at]._answer) Run(Right(button));
        else
        {
            Player.PlayWrongClickClip();
            button.Wrong_Disappear();
        }
    }

    Steps Right(C_Btn_Submit button)
    {
        // Closed first, so that sending again during the praise can't count the same answer twice.
        isOpen = false;
        Player.PlayRightClickClip();
        button.Right_Disappear();
        yield return .6f;
        yield return Say($"Yes, {problems[at]._answer}!");
        yield return 1;
        // Emptied before the next question, or the old word would still stand in the line.
        button.lineEdit[0].Get<InputField>()!.Text = "";
        if (++at < problems.Length) Show();
        else FinishPart();
    }
}

/// <summary>Sections with a canvas that is wiped between them.</summary>
public sealed class DemoPainting : IntroPart
{
    protected override void EndSection()
    {
        base.EndSection();
        // Without this the apple would still be on the canvas when the sun is to be painted. A
        // part with no MouseDraw below it is left alone.
        Node.Below<MouseDraw>()?.ClearTexture();
    }
}
