/*
 * Runs the parts of a lesson: sentences with a gap, stories and pages followed by questions, a
 * number to guess, and an effect that walks a node from place to place. The flow is written as
 * steps that pause at each yield. A tap starts further steps, and state such as canClick or a
 * hidden number still at 0 decides whether a tap counts in the meantime. The gap quizzes raise
 * their index first and then show what it points to, with a check for the end in between. Lacks
 * names what a scene has to supply, such as children that the steps later look up by name.
 */
namespace Kestova.Camps;

/// <summary>Two animals a page.</summary>
public class C9_L09_V2 : OneClipPages<C9_L09_V2_Data>;

/// <summary>Marks a page of that part. It does nothing.</summary>
public sealed class C9_L09_V2_S1 : Component;

/// <summary>Two photos a page.</summary>
public class C9_L09_V7 : OneClipPages<C9_L09_V7_Data>
{
    protected override float Silence => L_idx == 0 ? .5f : 0;
}

/// <summary>A sentence in two halves, with what belongs between them.</summary>
public sealed class QuestionIsTwoPart
{
    /// <summary>
    /// C9_L09_V9 puts the answer between them with no space added, so a space that is needed has to
    /// be part of one of the halves.
    /// </summary>
    public string _questionText1 = "", _questionText2 = "";
    public string? _extraQuestion;
    public Clip? _questionAudio, _extraAudio;
    /// <summary>
    /// A whole word in C9_L09_V3, where it is compared with the tapped item's identifier; a letter
    /// in C9_L09_V9, where it is looked for in the button's text.
    /// </summary>
    public string _answer = "";
    public string? _wrongDescription;
    public Clip? _wrongAudio;
}

/// <summary>A quiz whose questions are such sentences.</summary>
public class QuizTwoPart : QuizPart
{
    public QuestionIsTwoPart[] sentences = [];

    /// <summary>
    /// Only for a questionNum within the list: it can be -1 before the first sentence, and it
    /// equals the length after the last.
    /// </summary>
    protected QuestionIsTwoPart Sentence => sentences[questionNum];

    // To everything else they are questions like all others.
    protected override void OnCreated()
    {
        base.OnCreated();
        // Same order as sentences, so questionNum fits both, and sentences must be filled before
        // this runs. The second half isn't carried over; who needs it reads Sentence.
        problems =
        [
            .. sentences.Select(s => new Question
            {
                _questionText = s._questionText1,
                _questionAudio = s._questionAudio,
                _extraQuestion = s._extraQuestion,
                _extraAudio = s._extraAudio,
                _answer = s._answer,
                _wrongDescription = s._wrongDescription,
                _wrongAudio = s._wrongAudio,
            }),
        ];
    }
}

/// <summary>
/// The word between two halves of a sentence is tapped, and stands there. Its place, "text/Image", shows when it can be tapped.
/// The tenth sentence closes the part.
/// </summary>
public class C9_L09_V3 : QuizTwoPart
{
    /// <summary>
    /// Counted from 0. This sentence is only told: ShowNextCard finishes after its clip and asks
    /// for no tap. A shorter list ends by its length instead.
    /// </summary>
    const int Closing = 9;

    /// <summary>The gap, and the halves around it.</summary>
    public Label? putText, extraText1, extraText2;

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (putText is null || extraText1 is null || extraText2 is null) yield return "putText, extraText1 and extraText2";
        // ClickWrong takes the "wrong" child of the tapped word without a check, so each word must
        // have one.
        foreach (var lack in base.Lacks().Concat(itemObjs.Without("wrong"))) yield return lack;
    }

    protected override void OnStart()
    {
        itemObjs.Equip(items, buttonCallBack);
        isStart = true;
        _score = _clickWrongCount = 0;
        // ShowNextCard counts up before it shows anything, so -1 begins with sentence 0, and in a
        // tutorial 0 begins with sentence 1.
        questionNum = isTutorial ? 0 : -1;
        Begin(ShowNextCard());
    }

    Steps ShowNextCard()
    {
        canClick = false;
        _clickWrongCount = 0;
        questionNum++;
        // Emptying the gap also sets a picture watched by FillsWithItsWord back to waiting.
        putText!.Text = "";
        if (questionNum >= sentences.Length)
        {
            FinishPart();
            yield break;
        }
        (extraText1!.Text, extraText2!.Text) = (Sentence._questionText1, Sentence._questionText2);
        var place = Node.Child("text")?.Child("Image");
        // Comes back only after the clip. At the closing sentence it stays hidden, since the steps
        // end before Show.
        place?.Hide();
        yield return Narrate(null, Sentence._questionAudio);
        if (questionNum == Closing)
        {
            FinishPart();
            yield break;
        }
        place?.Show();
        canClick = true;
    }

    public void buttonCallBack(TapItemIdentifier t)
    {
        if (!canClick) return;
        // Shut at once, so a second tap can't answer the same sentence. ClickWrong opens it after
        // .3 seconds; after a right tap it stays shut until the next sentence has been told.
        canClick = false;
        if (!Sentence._answer.Names(t._identifier))
        {
            Run(ClickWrong(t.Node));
            return;
        }
        putText!.Text = t._identifier;
        Begin(CorrectAnswer());
    }

    public override Steps CorrectAnswer()
    {
        // Who has found the word hears it.
        yield return Narrate(null, Spoken(Sentence._answer, voice));
        yield return .5f;
        // Before ShowNextCard, which moves questionNum on and sets _clickWrongCount to 0.
        AddPoints();
        Begin(ShowNextCard());
    }

    public virtual Steps ClickWrong(Node t)
    {
        ShowWrongSign(t["wrong"]);
        yield return .3f;
        canClick = true;
    }
}

/// <summary>Walks from place to place, for the same time each; perhaps round and round.</summary>
public sealed class C9_L09_AnimateMove : Effect
{
    /// <summary>
    /// Their local positions are used as they are, so the places should have the same parent as the
    /// walker.
    /// </summary>
    public Node[] m_Position = [];
    public float m_PeriodTime = 1;
    public bool loop;

    protected override void OnShown()
    {
        if (m_Position.Length > 0) Begin(Moving());
    }

    /// <summary>
    /// With three places and a period of 1 it jumps to the first, then takes one second to the
    /// second and one to the third. A loop jumps back to the first, so a round without a jump needs
    /// that place again at the end. With a single place nothing is yielded, and the test for more
    /// than one keeps the loop from spinning forever.
    /// </summary>
    Steps Moving()
    {
        do
        {
            Node.LocalPosition = m_Position[0].LocalPosition;
            foreach (var place in m_Position.Skip(1)) yield return Node.MoveLocalTo(place.LocalPosition, m_PeriodTime);
        }
        while (loop && m_Position.Length > 1);
    }
}

/// <summary>After a story, which can be heard again, the animals answer. Each shows its "signal" while it speaks.</summary>
public class C9_L09_V5 : AnsweringCards
{
    public string[] intStr = [];
    public Clip? initAudio;

    protected override bool Repeats => true;

    // While the story is told nobody is asked for.
    protected override bool? IsRight(Node choice) => isStart ? base.IsRight(choice) : null;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(cardTransList.Without("signal"));

    /// <summary>
    /// Taps stay shut during the story. The buttons at its end leave two ways: Next goes on to the
    /// questions, and Previous tells the story again.
    /// </summary>
    public override Steps EndTutorial()
    {
        yield return 1;
        canClick = false;
        yield return Run(Narrate(intStr, [initAudio], byLetters: true));
        Buttons(true);
    }

    public override void Next()
    {
        Buttons(false);
        // Calls the base's version, which the override above holds back until the story has been
        // heard.
        Begin(base.EndTutorial());
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        Buttons(false);
        Begin(EndTutorial());
    }

    public override Steps ClickedRight(Node t) => Signalling(t, base.ClickedRight(t));

    public override Steps ClickWrong(Node t) => Signalling(t, base.ClickWrong(t));

    /// <summary>
    /// The light goes off only when the base's reply has run to its end, however long that takes.
    /// </summary>
    Steps Signalling(Node card, Steps answer)
    {
        card["signal"].Show();
        yield return Run(answer);
        card["signal"].Hide();
    }
}

/// <summary>Pages are told, and then questions come line by line, with "/" between them. "Questions" has a child for each, with its signs.</summary>
public class C9_L09_V6 : CardQuizPart
{
    const float Rest = .5f;

    /// <summary>The pages, and the present one.</summary>
    public Data[] data = [];
    public int idx { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    /// <summary>
    /// Made at first use and then kept, so idx and the telling share one page number. ShowContent
    /// tells a page, and QuestionStart is what follows the pages.
    /// </summary>
    protected override ToldFirst ToldFirst => field ??= new(this, () => data.Length, ShowContent, QuestionStart) { LeadsOn = page => data[page].isAutoLoad };

    /// <summary>
    /// Depends on questionNum at the moment of the call, so the replies fetch their sign before
    /// they wait and later hide that same one.
    /// </summary>
    Node SignOf(string sign) => Node["Questions"][questionNum][sign];

    public override IEnumerable<string> Lacks()
    {
        var questions = Node.Child("Questions")?.Children ?? [];
        if (questions.Count < problems.Length) yield return "a child of \"Questions\" for each question";
        if (data.Any(page => page.sound.Length == 0)) yield return "a clip for each page";
        foreach (var lack in base.Lacks().Concat(questions.Without("right", "wrong"))) yield return lack;
    }

    protected override void OnStart() => ToldFirst.Tell();

    Steps ShowContent(int number)
    {
        data.Select(page => page.obj).ShowOnly(number);
        var page = data[number];
        // Three lines with three clips get the half second of Rest; three lines with one clip get
        // none.
        yield return Run(Narrate(page.txt, page.sound, page.sound.Length == page.txt.Length ? Rest : 0));
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    public void QuestionStart()
    {
        Log.Info("Question Start");
        // No page has the number -1, so all of them are hidden.
        data.Select(page => page.obj).ShowOnly(-1);
        // OnStart above only tells the pages; the quiz itself starts here.
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        Node["Questions"].Children.ShowOnly(questionNum);
        Begin(CurrentQuestion());
    }

    // Who knows it early may answer early.
    public override Steps CurrentQuestion()
    {
        canClick = true;
        yield return Run(Narrate(Current!._questionText!.Split('/', StringSplitOptions.TrimEntries), [Current._questionAudio]));
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        // The round is remembered along with the sign. If Round has changed when the clip ends,
        // Reply hides its signs but doesn't go on, so a late reply can't skip a question.
        var (mine, sign) = (Round, SignOf("right"));
        sign.Show();
        t.Child("right")?.Show();
        Begin(Reply(mine, t, sign));
        yield break;
    }

    Steps Reply(int mine, Node t, Node sign)
    {
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        sign.Hide();
        t.Child("right")?.Hide();
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t.Child("wrong"));
        // Stays shut until Miss begins the same question again, which opens it.
        canClick = false;
        Begin(Miss(Round, SignOf("wrong")));
        yield break;
    }

    Steps Miss(int mine, Node sign)
    {
        sign.Show();
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        sign.Hide();
        if (mine == Round) Begin(CurrentQuestion());
    }
}

/// <summary>"Yes" or "no". The script knows it by its number.</summary>
public sealed class YesNoButton : C_Btn_Sel;

/// <summary>Guess a number: "Higher!" or "Lower!" tells where it is.</summary>
public class C9_L09_V8 : C2_Level
{
    /// <summary>
    /// They arrive in sel_Idx like the numbers, whose indexes run from 0 to row * column - 1, so
    /// there may be at most 1000 numbers.
    /// </summary>
    const int Yes = 1000, No = 1001;

    /// <summary>How many numbers there are, in rows and columns.</summary>
    public int row, column;

    public string question = "";
    public Clip? questionClip, lowerSoundClip, higherSoundClip, repeatClip;

    /// <summary>Shows while the child guesses, and when the number is found; that has a child "AnswerNum".</summary>
    public Node? m_painter1, m_painter2;

    /// <summary>Copied for each number.</summary>
    public Node? num_Btn;

    public Node? m_yes_Btn, m_no_Btn;

    /// <summary>Holds the numbers.</summary>
    public Node? s_parent;

    [NotStored] public Node[] btn_sel = [];

    /// <summary>The hidden number; 0 is none.</summary>
    [NotStored] public int answer;

    public override IEnumerable<string> Lacks()
    {
        if (new[] { m_painter1, m_painter2, num_Btn, m_yes_Btn, m_no_Btn, s_parent }.Contains(null)) yield return "its pictures, buttons and s_parent";
        if (row * column == 0) yield return "rows and columns";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    /// <summary>
    /// While answer is 0, taps on numbers do nothing. The question's narration isn't waited for:
    /// the number is drawn 1.1 seconds later, from 1 to row * column.
    /// </summary>
    public Steps Init_Screen()
    {
        Buttons(false);
        answer = 0;
        Show(found: false);
        foreach (var button in new[] { m_yes_Btn, m_no_Btn }) button!.Hide();
        ShowContent();
        Narrate(question, questionClip);
        yield return 1.1f;
        answer = World.Random.Next(row * column) + 1;
        Log.Info($"{answer}");
    }

    void Show(bool found) => (m_painter1!.Active, m_painter2!.Active) = (!found, found);

    public void ShowContent()
    {
        s_parent!.DestroyChildren();
        s_parent.Show();
        btn_sel = [.. Enumerable.Range(0, row * column).Select(number =>
        {
            var (i, j) = (number / column, number % column);
            // The grid spans .32 to .92 across and .83 down to .18, however many numbers there
            // are. In ten by ten, the button "12" has i = 1 and j = 1, so its left is .38 and its
            // top .765.
            var (left, top, wide, tall) = (.32f + j * .6f / column, .83f - i * .65f / row, .6f / column, .65f / row);
            var button = num_Btn!.CopyInto(s_parent, left, top - tall, left + wide, top);
            button.Name = button["text"].Get<Label>()!.Text = $"{number + 1}";
            // One less than the number written on it; OnClick_Sel_Btn adds the 1 again.
            button.Get<C_Btn_Sel>()!.idx = number;
            return button;
        })];
    }

    /// <summary>
    /// "Yes" and "no" are tested first, because their numbers are no index into btn_sel.
    /// </summary>
    public override void OnClick_Sel_Btn()
    {
        if (sel_Idx == No) FinishPart();
        else if (sel_Idx == Yes) Begin(Init_Screen());
        else if (answer > 0) Begin(UpdateContent(answer.CompareTo(sel_Idx + 1), btn_sel[sel_Idx]));
    }

    /// <summary>
    /// The result compares the answer with the guess: for 40 and a guess of 50 it is negative, and
    /// that means "Lower!".
    /// </summary>
    Steps UpdateContent(int result, Node tapped)
    {
        var button = tapped.Get<C_Btn_Sel>()!;
        if (result != 0)
        {
            button.Wrong_Disappear();
            yield return result < 0 ? Narrate("Lower!", lowerSoundClip) : Narrate("Higher!", higherSoundClip);
            yield break;
        }
        foreach (var number in btn_sel) number.Get<Button>()!.Interactable = false;
        Show(found: true);
        m_painter2!["AnswerNum"].Get<Label>()!.Text = $"{answer}";
        button.Right_Disappear();
        var length = repeatClip?.Length ?? 0;
        Narrate("You've got it!", repeatClip);
        // The two waits share out the clip: one of 2 seconds gives .6 before the text and 1.5
        // after it. Without a clip only .1 remains.
        yield return .3f * length;
        Player.ShowDescText("Do you want to play again?");
        yield return .7f * length + .1f;
        s_parent!.Hide();
        foreach (var choice in new[] { m_yes_Btn, m_no_Btn }) choice!.Show();
    }

    public override void Refresh() => Begin(Init_Screen());
}

/// <summary>Two pictures, and a sentence about them that lacks a letter.</summary>
public class C9_L09_V9 : CountingLevel
{
    public int row = 2, column = 5, unit_mark = 100, max_Wrongtimes = 3;

    public QuestionIsTwoPart[] question = [];

    /// <summary>Their children are the pictures of the questions, and these are the letters, row by row.</summary>
    public Node? m_leftImg, m_rightImg;
    public string[] btn_letter = [];

    /// <summary>Copied for each letter into the area of the box.</summary>
    public Node? letter_Btn, btn_Box, s_parent;

    /// <summary>The sentence: "Image" with the missing "Letter", and a text before and after it.</summary>
    public Node? m_text;

    /// <summary>The present question, and wrong taps at it.</summary>
    public int l_idx;

    public override int Present => l_idx;

    [NotStored] public int clickNum;
    [NotStored] public bool canClick = true;
    [NotStored] public Node[] btn_sel = [];

    /// <summary>
    /// When the last wrong touch was. After a mistake, points are given only if
    /// World.HasRestedSince agrees for this moment.
    /// </summary>
    double mistake;

    Label Letter => m_text!["Image"]["Letter"].Get<Label>()!;

    public override IEnumerable<string> Lacks()
    {
        if (new[] { m_leftImg, m_rightImg }.Any(p => p?.Children.Count < question.Length)) yield return "two pictures for each question";
        if (btn_letter.Length < row * column) yield return "a letter for each button";
        var (sentence, letter) = (new[] { m_text }.Without("Image", "ExtraTxt _1", "ExtraTxt _2"), new[] { letter_Btn }.Without("BT_text", "click_img", "wrong"));
        foreach (var lack in sentence.Concat(letter).Concat(base.Lacks())) yield return lack;
    }

    protected override void OnStart() => Init_Screen();

    public void Init_Screen()
    {
        Buttons(false);
        PlaceCounter();
        var (from, to) = (btn_Box!.AnchorMin, btn_Box.AnchorMax);
        var size = to - from;
        // Refresh comes through here again, so the old letters go before new ones are made.
        foreach (var old in btn_sel) old.Destroy();
        btn_sel = [.. Enumerable.Range(0, row * column).Select(number =>
        {
            var (i, j) = (number / column, number % column);
            // In a box from .86 to 1 and .2 to .8, with five rows of two, button 3 reaches from
            // .93 to .9965 across and from .68 down to .566. The .95 leaves a gap between
            // neighbours.
            var button = letter_Btn!.CopyInto(s_parent!,
                from.X + size.X * j / column, to.Y - size.Y * (i + .95f) / row,
                from.X + size.X * (j + .95f) / column, to.Y - size.Y * i / row);
            button.Name = button["BT_text"].Get<Label>()!.Text = btn_letter[number];
            button.Get<C_Btn_Sel>()!.idx = number;
            return button;
        })];
        ShowContent();
    }

    void ShowContent()
    {
        (clickNum, canClick) = (0, true);
        if (l_idx >= question.Length)
        {
            FinishPart();
            return;
        }
        foreach (var pictures in new[] { m_leftImg, m_rightImg }) pictures!.Children.ShowOnly(l_idx);
        var now = question[l_idx];
        Player.ShowDescText("");
        // A blank never equals an answer, so ClickedButton can tell by this text whether the
        // letter was found.
        Letter.Text = " ";
        m_text!["ExtraTxt _1"].Get<Label>()!.Text = now._questionText1;
        m_text["ExtraTxt _2"].Get<Label>()!.Text = now._questionText2;
        // After the halves are written, because it measures them.
        JoinUp();
    }

    // The halves touch their gap, and all three stand in the middle together.
    void JoinUp()
    {
        Node[] pieces = [m_text!["ExtraTxt _1"], m_text["Image"], m_text["ExtraTxt _2"]];
        float[] widths = [.. pieces.Select(p => p.Get<Label>() is { } label ? label.Measure().X + 4 : p.Width)];
        // Widths of 300, 68 and 400 make 768, so it starts at -384 and the middles come to -234,
        // -50 and 184.
        var x = -widths.Sum() / 2;
        foreach (var (piece, width) in pieces.Zip(widths))
        {
            piece.Position = new(x + width / 2, piece.Position.Y);
            x += width;
        }
    }

    public override void OnClick_Sel_Btn()
    {
        if (canClick && l_idx < question.Length) Begin(ClickedButton(btn_sel[sel_Idx]));
    }

    /// <summary>
    /// Null means there is nothing to judge: the node is not a present letter, or the questions are
    /// over. Capitals count as different letters.
    /// </summary>
    protected override bool? IsRight(Node choice) => btn_sel.Contains(choice) && l_idx < question.Length
        ? choice["BT_text"].Get<Label>()!.Text.Contains(question[l_idx]._answer, StringComparison.Ordinal)
        : null;

    Steps ClickedButton(Node button)
    {
        canClick = false;
        button["click_img"].Show();
        var answer = question[l_idx]._answer;
        if (IsRight(button) == true)
        {
            Letter.Text = answer;
            // Who drums on all letters wins nothing.
            if (clickNum == 0 || World.HasRestedSince(mistake)) Add(unit_mark);
            Player.PlayRightClickClip();
            // The whole sentence is heard while the counter rolls.
            var whole = question[l_idx]._questionText1 + answer + question[l_idx]._questionText2;
            Player.ShowDescText(whole);
            yield return .4f;
            var clip = Spoken(whole, voice);
            Narrate(whole, clip);
            // The narration was started without waiting, so this waits for it, and at least 2.1
            // seconds.
            yield return Math.Max(2.1f, clip.Length);
        }
        else
        {
            button["wrong"].Pulse();
            (clickNum, mistake) = (clickNum + 1, World.LastTouch);
            yield return .6f;
        }
        button["click_img"].Hide();
        // The gap holds the answer only after a right tap. When the wrong taps reach
        // max_Wrongtimes it goes on too, but without points.
        if (Letter.Text == answer || clickNum == max_Wrongtimes) Next();
        canClick = true;
    }

    public override void Next()
    {
        // Stops at question.Length, which ShowContent takes as the end.
        if (l_idx < question.Length) l_idx++;
        m_text!.Hide();
        m_text.Show();
        ShowContent();
    }

    public override void Refresh()
    {
        // Both go to zero before Init_Screen, which shows whatever question l_idx names.
        l_idx = score = 0;
        Init_Screen();
    }
}

public sealed class C9_L09_V2_Data : OneClipPage;

public sealed class C9_L09_V7_Data : OneClipPage;
