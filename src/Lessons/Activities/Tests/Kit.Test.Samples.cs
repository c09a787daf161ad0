using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Says something before the first question of a group.</summary>
    public static Node WithIntro(Node group, string line)
    {
        var part = group.Get<TestPart>()!;
        (part.isIntro, part.IntroContentList, part.IntroClipList) = (true, [line], Spoken([line]));
        return group;
    }

    static Node MixedRow(IReadOnlyList<(string Name, Sprite? Picture)> cards)
    {
        var row = CardRow(cards.Count);
        row.Add(new Shuffled());
        foreach (var (node, card) in row.Children.Zip(cards))
        {
            node.Name = card.Name;
            node["face"].ShowFace(card.Picture, card.Name);
        }
        return row;
    }

    /// <summary>Tap the card that answers the question; perhaps the word's sentence follows.</summary>
    public static Node TestCards(IReadOnlyList<Word> words, string? intro = null, bool tells = false)
    {
        var part = tells ? Script(new TestOneTapPart3 { contentList2 = [.. words.Select(w => w.Sentence)], clipList2 = Spoken(words.Select(w => w.Sentence)) }) : Script(new TestOneTapPart2());
        part._Answers = [.. words.Select(w => w.Text)];
        var row = MixedRow([.. words.Select(w => (w.Text, (Sprite?)w.Picture))]);
        foreach (var card in row.Children) card.Calls(part.OnCardClick);
        var host = Host();
        var group = Asking(part, words.Select(w => w.Question), Board(words.Count), host, row, AirAbove(host));
        return intro is null ? group : WithIntro(group, intro);
    }

    /// <summary>Where a friend juggles, counted from the middle of the head.</summary>
    public static Node AirAbove(Node host) => Group("air", host.Position.X, Ground + host.Height * .73f, 0, 0, new Juggling());

    /// <summary>The things stand about in a landscape.</summary>
    public static Node TestFind(IReadOnlyList<Word> words, Place place)
    {
        var part = Script(new TestOneTapPart());
        var things = Standing(words);
        part.CardList = [.. things.Children.Select((thing, i) => thing.Calls(part.OnCardClick, i))];
        return On(place, Asking(part, words.Select(w => w.Question), things));
    }

    /// <summary>Tap two or three cards in their order: <c>TestOrder([("one", "1️⃣"), …], ("Tap one and then two.", "one,two"), …)</c>. Of two the order may be free.</summary>
    public static Node TestOrder(IReadOnlyList<(string Name, Sprite Picture)> cards, bool anyOrder, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        var row = MixedRow([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))]);
        Node[] list = [.. row.Children];
        string Places(string answer) => string.Join(',', answer.Split(',').Select(name => Array.FindIndex(list, c => c.Name == name)));

        TestPicksPart part;
        if (questions[0].Answer.Split(',').Length == 3)
        {
            var three = Script(new TestThreeTapPart { m_Answer = [.. questions.Select(q => Places(q.Answer))] });
            for (var i = 0; i < list.Length; i++) list[i].Calls(three.OnCardClick, i);
            part = three;
        }
        else if (anyOrder)
        {
            var two = Script(new TestTwoTapPart { m_Answer = [.. questions.Select(q => Places(q.Answer))] });
            for (var i = 0; i < list.Length; i++) list[i].Calls(two.OnCardClick, i);
            part = two;
        }
        else
        {
            var two = Script(new TestTwoTapPart2 { m_Answer = [.. questions.Select(q => q.Answer)] });
            foreach (var card in list) card.Calls(two.OnCardClick);
            part = two;
        }
        part.CardList = list;
        return Asking(part, questions.Select(q => q.Line), Board(cards.Count), Host(), row);
    }

    /// <summary>Hear a sentence and tap its words in order. All sentences of a group have the same number of words: four, five or six.</summary>
    public static Node TestSentence(params IReadOnlyList<string> sentences)
    {
        string[][] words = [.. sentences.Select(s => s.TrimEnd('.', '!', '?').Split(' '))];
        TestNamesPart part = words[0].Length switch { 4 => Script(new TestFourTapPart()), 5 => Script(new TestFiveTapPart()), _ => Script(new TestSixTapPart()) };
        part.m_Answer = [.. words.Select(w => string.Join(',', w))];
        Node[] rows = [.. words.Select(w => MixedRow([.. w.Select(word => (word, (Sprite?)null))]))];
        part.CardList = [.. rows.SelectMany(row => row.Children)];
        foreach (var card in part.CardList) card.Calls(part.OnCardClick);
        var group = Asking(part, sentences.Select(_ => "Listen, and tap the words in order."), Board(), Host(), Own(part, rows));
        part.clipList = Spoken(sentences);
        return group;
    }

    /// <summary>Drag each thing to its place: <c>TestDrag(("Put the fish into the sea.", "fish", "🐟", "sea", "🌊"), …)</c>.</summary>
    public static Node TestDrag(params IReadOnlyList<(string Line, string Thing, Sprite Picture, string Place, Sprite Looks)> questions)
    {
        Item[] things = [.. questions.Select((q, i) => DragCard(q.Thing, 210, 210, q.Picture).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        var part = Script(new TestDropPart { cards = things, answerTypeList = [.. things.Select(t => t.itemType)], itemTranforms = [.. things.Select(t => Home(t.Node))] });
        var places = questions.Select((q, i) => Taker(q.Place, q.Looks, 340, Group("gap", 0, -30, 190, 190, new Slot { acceptedItemType = things[i].itemType })));
        return Asking(part, questions.Select(q => q.Line),
            Group("places", 0, 195, 1800, 400, [new Row { Spacing = new(70, 0) }, .. places]),
            Group("things", 0, -210, 1800, 210, [new Row { Spacing = new(60, 0) }, .. part.itemTranforms]));
    }

    /// <summary>Drag every card to the one that it belongs to: <c>TestPairs(("Who eats what?", [("🥕", "🐰"), ("🐟", "🐱")]), …)</c>. Each question has as many pairs as the others.</summary>
    public static Node TestPairs(params IReadOnlyList<(string Line, (Sprite Card, Sprite Place)[] Pairs)> questions)
    {
        var part = Script(new TestMultiDragPart { dragMode = ITemDragDropMode.SlotItemShow, trueMaxCount = questions[0].Pairs.Length });
        var next = 'a';
        var panels = questions.Select(question =>
        {
            var (cards, places) = (new List<Node>(), new List<Node>());
            foreach (var (card, place) in question.Pairs)
            {
                var id = $"{next++}";
                cards.Add(DragCard(id, 210, 210, card));
                places.Add(Taker(id, place, 340, Later("right", Pic(card, 110, -90, 170))));
                part.dragItems = [.. part.dragItems, new() { _identifier = id, _sprite = card }];
                part.slotItems = [.. part.slotItems, new() { _identifier = id }];
                part.problems = [.. part.problems, new() { _answer = $"{id},{id}" }];
            }
            part.dragItemList = [.. part.dragItemList, .. cards];
            part.slotItemList = [.. part.slotItemList, .. places];
            return Group("pairs", 0, 0, 1800, 800,
                Group("places", 0, 195, 1800, 400, [new Row { Spacing = new(110, 0) }, .. places]),
                Group("cards", 0, -210, 1800, 210, [new Row { Spacing = new(70, 0) }, new Shuffled(), .. cards.Select(card => Home(card))]));
        }).ToArray();
        return Asking(part, questions.Select(q => q.Line), Own(part, panels));
    }

    /// <summary>Write the word that answers the question.</summary>
    public static Node TestType(IReadOnlyList<Word> words)
    {
        var part = Script(new TestInputPart { _Answers = [.. words.Select(w => w.Text)], trueMaxCount = 1 });
        var line = TypingLine(out var field, 80, -45, 720);
        part._Inputs = [field];
        field.Submitted.Add(part.SubmitButtonClick);
        part.submitButton = RoundButton("OK", "check", 500, -45, 92, Color.Green, part.SubmitButtonClick);
        part.submitButton.Add(WrongSign(130));
        return Asking(part, words.Select(w => w.Question), Board(), Host(),
            Own(part, words.Select(w => Pic(w.Picture, 195, 205, 310))),
            line,
            part.submitButton);
    }

    /// <summary>Tap all that belong to the question: <c>TestCount(("Tap all the ducks.", "🦆", 4), …)</c>. They stand about together, twelve at most.</summary>
    public static Node TestCount(params IReadOnlyList<(string Line, Sprite Picture, int Count)> questions)
    {
        var part = Script(new TestCountPart { m_Counts = [.. questions.Select(q => q.Count)] });
        int[] all = [.. questions.SelectMany((q, i) => Enumerable.Repeat(i, q.Count))];
        var columns = (all.Length + 1) / 2;
        var step = Math.Min(330, 1720f / columns);
        var size = Math.Min(250, step - 24);
        // A step without a common factor mixes them.
        var stride = new[] { 2, 3, 5, 7, 1 }.First(s => all.Length % s != 0 || s == 1);
        part.CardList = [.. all.Select((question, i) =>
        {
            var (row, column) = Math.DivRem(i * stride % all.Length, columns);
            return Group($"{question}", (column - (columns - 1) / 2f) * step + (row == 0 ? -1 : 1) * Math.Min(30, step / 8), row == 0 ? 215 : -115 + column % 2 * 30, size, size,
                new Shape { Color = Color.Clear }, RightMark(size, size), Pic(questions[question].Picture, 0, 0, size), WrongSign(size * .6f)).Calls(part.OnCardClick, i);
        })];
        return Asking(part, questions.Select(q => q.Line), part.CardList);
    }

    /// <summary>Yes or no? <c>TestYesNo(("🐱", "Is this a dog?", false, "No, this is a cat."), …)</c>. The last line answers a mistake.</summary>
    public static Node TestYesNo(params IReadOnlyList<(Sprite Picture, string Line, bool IsSo, string Why)> questions)
    {
        var part = Script(new TestYesNoPart { problems = [.. questions.Select(q => Ask(q.Line, q.IsSo ? "yes" : "no", q.Why))], rightClip = Spoken("You are right!") });
        return Asking(part, [], Board(), Host(),
            Own(part, questions.Select(q => Pic(q.Picture, 195, 203, 320))),
            AnswerButton("yes", -45, -45, 420, 140, Color.Green).Calls(part.ButtonClick),
            AnswerButton("no", 435, -45, 420, 140, Color.Orange).Calls(part.ButtonClick));
    }

    /// <summary>One group whose questions are of different kinds. Each of these asks only its first.</summary>
    public static Node TestMixed(params IReadOnlyList<Node> activities) => TestGroup(Script(new TestSubPart()), activities);
}
