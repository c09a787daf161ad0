using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>Something to bring to its place, and all that is there when it has come.</summary>
/// <param name="To">Where it belongs: the middle of that place and its size.</param>
public sealed record Bring(string Line, string Name, Sprite Picture, (float X, float Y, float Width, float Height) To, params Node[] Happens);

// The story that leads through a camp test, and questions whose answers are where they belong and do something.
public static partial class Kit
{
    // So long is looked at what an answer sets off.
    const float Acting = 2.2f;

    /// <summary>Pages that are told before the first question of a group: <c>group.Opens(("fox happy", "Good morning!", Page(…)), …)</c>.</summary>
    public static Node Opens(this Node group, params IReadOnlyList<(string Who, string Line, Node Page)> story)
    {
        var part = group.Get<TestPart>()!;
        part.IntroGroup = group.Add(Later(Introduced(part, story)));
        return group;
    }

    /// <summary>What is told after the last question of a test, whatever its marks are.</summary>
    public static Node Ends(this Node test, params IReadOnlyList<(string Who, string Line, Node Page)> story)
    {
        var last = new TestPart();
        test.Get<TestManage>()!.ending = test.Add(Later(Scene(last, Introduced(last, story))));
        return test;
    }

    static Node Introduced(TestPart part, IReadOnlyList<(string Who, string Line, Node Page)> story)
    {
        part.isIntro = true;
        part.IntroContentList = [.. story.Select(s => s.Line)];
        part.IntroClipList = [.. story.Select(s => Spoken(s.Line, s.Who))];
        return part.IntroParent = new Node("story") { With = { story.Select(s => s.Page) } }.Fill();
    }

    /// <summary>Somebody else asks these questions; of several friends each has one.</summary>
    public static Node AskedBy(this Node group, params IReadOnlyList<string> who)
    {
        var part = group.Get<TestPart>()!;
        part.clipList = [.. part.contentList.Select((line, i) => Spoken(line, who[i % who.Count]))];
        return group;
    }

    /// <summary>What a right answer leads to, on the page of its question. It may be there <see cref="Instead"/> of something.</summary>
    public static Node LeadsTo(params IEnumerable<IPiece?> happens) => Later("then", AsOne(happens));

    /// <summary>An answer that is a framed picture. When it is found, what its page <see cref="LeadsTo"/> happens in it.</summary>
    /// <param name="height">A higher one than the stage shows less of its page's sides, a lower one less of its top and ground.</param>
    public static Node Pictured(string name, Node page, float x, float y, float width, float height = 0)
    {
        var high = height > 0 ? height : width * .5625f;
        return Playing(name, x, y, width, high, Framed(page, x, y, width, high), Framed(page, x, y, width, high, leadsOn: true));
    }

    /// <summary>Two of four framed pictures are asked for at a time: <c>("Now hard and soft.", ["late", "soft", "hard", "wet"], "hard", "soft")</c>.</summary>
    /// <param name="page">What is seen in the picture of that name.</param>
    public static Node TwoOfFour(Func<string, Node> page, Node scenery, params IReadOnlyList<(string Line, string[] Pictures, string One, string Other)> asked)
    {
        var part = new TestTwoTapPart { tapDelay = 2, correctDelay = 2.1f };
        part.m_Answer = [.. asked.Select((a, i) => $"{i * 4 + Array.IndexOf(a.Pictures, a.One)},{i * 4 + Array.IndexOf(a.Pictures, a.Other)}")];
        part.CardList = [.. asked.SelectMany(a => a.Pictures).Select((name, i) => Pictured(name, page(name), i % 2 == 0 ? -390 : 390, i % 4 < 2 ? 220 : -172, 740, 362).Calls(part.OnCardClick, i))];
        return Asked(part, [.. asked.Select(a => a.Line)], scenery, Own(part, part.CardList.Chunk(4).Select(four => AsOne(four))));
    }

    /// <summary>A page in a white frame, perhaps with all that it <see cref="LeadsTo"/>. Its shape is as that of a <see cref="Photo"/>.</summary>
    public static Node Framed(Node page, float x, float y, float width, float height = 0, bool leadsOn = false)
    {
        var photo = Photo(page, x, y, width, height);
        if (leadsOn) photo["view"]["page"].Child("then")?.Show();
        return AsOne(Scenic.Box(x, y, photo.Width + 26, photo.Height + 26, 36, "#FFFFFF", "#DCE6F2"), photo);
    }

    /// <summary>Asks for answers that stand where they belong: <see cref="Spot(string, float, float, float, float, Node, IEnumerable{IPiece?})"/> makes them.</summary>
    public static Node LooksFor(this TestOnePickPart part,
        Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer)> questions)
    {
        part.Offers(spots, [.. questions.Select(q => spots.First(spot => spot.Name == q.Answer))]);
        return On(place, Asked(part, [.. questions.Select(q => q.Line)], [.. scenery, .. spots]));
    }

    /// <summary>The same, where each question has a page of its own with its answers on it.</summary>
    public static Node LooksOn(this TestOnePickPart part, params IReadOnlyList<(string Line, string Answer, Node Page)> questions)
    {
        part.Offers([.. questions.SelectMany(q => Spots(q.Page))], [.. questions.Select(q => Spots(q.Page).First(spot => spot.Name == q.Answer))]);
        return Asked(part, [.. questions.Select(q => q.Line)], Own(part, questions.Select(q => q.Page)));

        static IEnumerable<Node> Spots(Node page) => page.Children.Where(piece => piece.Child("right") is not null);
    }

    static void Offers(this TestOnePickPart part, IReadOnlyList<Node> spots, IReadOnlyList<Node> answers)
    {
        part.tapDelay = part.correctDelay = Acting;
        if (part is TestOneTapPart2 named)
        {
            named._Answers = [.. answers.Select(a => a.Name)];
            foreach (var spot in spots) spot.Calls(named.OnCardClick);
        }
        else if (part is TestOneTapPart counted)
        {
            counted.CardList = [.. answers, .. spots.Except(answers)];
            foreach (var (i, spot) in counted.CardList.Index()) spot.Calls(counted.OnCardClick, i);
        }
    }

    /// <summary>Each thing is brought to its place in the picture. They don't lie in the order of their questions.</summary>
    public static Node Brings(this TestDragPart part,
        Place place, IReadOnlyList<IPiece?> scenery,
        float size, IEnumerable<Vector2> lie,
        params IReadOnlyList<Bring> asked)
    {
        Vector2[] places = [.. lie];
        var (things, happenings) = (new List<Node>(), new List<Node>());
        foreach (var (i, bring) in asked.Index())
        {
            // Four lie as 2 0 3 1.
            var at = places[(2 * i + 1) % (asked.Count | 1) % asked.Count];
            Node look = Pic(bring.Picture, 0, 0, size), happens = Later(AsOne(bring.Happens));
            happens.Touchable = false;
            happenings.Add(happens);
            var thing = Group(bring.Name, 0, 0, size, size,
                new Shape { Color = Color.Clear },
                look,
                Later(Group("right", 0, 0, size, size, new Sparkling(), new ComesAlive { Waits = bring.Happens.Length > 0 ? look : null, Does = happens })),
                WrongSign(size * .6f));
            things.Add(Group("home", at.X, at.Y, size, size, thing));
        }
        Item.ItemType TypeOf(int number) => (Item.ItemType)(number + 1);
        part.correctDelay = Acting;
        part.cards = [.. things.Select((home, i) => home[0].Add(part is TestAheadPart || asked[i].Happens.Length > 0 ? new VanishingDragItem { itemType = TypeOf(i) } : new TestDragItem { itemType = TypeOf(i) }))];
        part.answerTypeList = [.. part.cards.Select(card => card.itemType)];
        part.itemTranforms = [.. things];
        return On(place, Asked(part, [.. asked.Select(a => a.Line)],
        [
            .. scenery,
            .. asked.Select((a, i) => Group($"place of {a.Name}", a.To.X, a.To.Y, a.To.Width, a.To.Height, new Shape { Color = Color.Clear }, new Slot { acceptedItemType = TypeOf(i) })),
            .. happenings,
            .. things,
        ]));
    }

    /// <summary>Is it so? Each question has a page of its own, and its right answer may lead on: <see cref="LeadsTo"/>.</summary>
    public static Node TestYesNo(params IReadOnlyList<(string Line, bool IsSo, string Why, Node Page)> questions)
    {
        var part = Script(new TestYesNoPart { problems = [.. questions.Select(q => Ask(q.Line, q.IsSo ? "yes" : "no", q.Why))], rightClip = Spoken("You are right!"), correctDelay = 1.4f });
        return Asked(part, [], Own(part, questions.Select(q => q.Page)),
            AnswerButton("yes", 745, -60, 330, 150, Color.Green).Calls(part.ButtonClick),
            AnswerButton("no", 745, -245, 330, 150, Color.Orange).Calls(part.ButtonClick));
    }

    /// <summary>Write the word that answers the question. Each has a page of its own, and may lead on.</summary>
    public static Node TypesOn(params IReadOnlyList<(string Line, string Word, Node Page)> questions)
    {
        var part = Script(new TestInputPart { _Answers = [.. questions.Select(q => q.Word)], trueMaxCount = 1, correctDelay = Acting });
        // What is counted hangs above, so the line lies below.
        var line = TypingLine(out var field, -126, -306, 720);
        part._Inputs = [field];
        field.Submitted.Add(part.SubmitButtonClick);
        part.submitButton = RoundButton("OK", "check", 294, -306, 92, Color.Green, part.SubmitButtonClick);
        part.submitButton.Add(WrongSign(92));
        return Asked(part, [.. questions.Select(q => q.Line)], Own(part, questions.Select(q => q.Page)), line, part.submitButton);
    }
}
