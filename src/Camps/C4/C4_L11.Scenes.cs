/*
 * Holds a whole lesson about fruit in eight scenes, from the story of Bear's salad to a closing
 * quiz. The table of words feeds the telling, the naming, the shadows and the quiz, so one change
 * there reaches all of them. The two dragging scenes fill a part with lists that run side by side,
 * and the part's own script then counts the cards and moves on. Places and hosts are lists with
 * one entry for each scene, in the order V1 to V8.
 */
namespace Kestova.Camps;

/// <summary>Bear makes a fruit salad for ten friends, and he has to taste everything.</summary>
public sealed class C4_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Cherries for everyone", "🍒");

    /// <summary>
    /// Entry by entry these go with V1 to V8: the third, the kitchen, is where V3 plays, and the
    /// fourth, the garden, is where V4 plays. A scene put in between needs an entry here and in
    /// Hosts.
    /// </summary>
    public override Place[] Places => [Place.Kitchen, Place.Market, Place.Kitchen, Place.Garden, Place.Shop, Place.Market, Place.Beach, Place.Park];

    /// <summary>
    /// In the same order as Places: the fifth is Fox, who does the shopping in V5.
    /// </summary>
    public override string[] Hosts => ["bear", "rabbit", "bear", "bear", "fox", "mouse", "panda", "bear"];

    /// <summary>
    /// V7 picks from this list by position and V8 finds its answers by the first text, so neither
    /// the order nor a name can change here alone.
    /// </summary>
    static readonly Word[] words =
    [
        new("cherry", "🍒", "Cherries are small, red and round.", "They are small and red, and they hang in twos. What are they?"),
        new("strawberry", "🍓", "This strawberry is red and sweet.", "It's red, and it has little yellow dots. What is it?"),
        new("pineapple", "🍍", "A pineapple has a green hat.", "It's yellow, and it has a green hat. What is it?"),
        new("kiwi", "🥝", "A kiwi is brown outside and green inside.", "It's brown outside and green inside. What is it?"),
        new("watermelon", "🍉", "The watermelon is red inside, and it's very big!", "It's green outside and red inside. What is it?"),
        new("coconut", "🥥", "There is milk in a coconut!", "It's hard and brown, and there is milk in it. What is it?"),
    ];

    /// <summary>
    /// The times follow the spoken lines. The four strawberries vanish at 1.2, 1.8, 2.4 and 3.0,
    /// each with its pop, and only then, at 3.2, does Bear cheer. Fox points at 4.2, and since he
    /// says it was four, their number must stay four.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Ten friends are coming! I'm making a fruit salad."), ("bear", "I have a lot of cherries.")],
            Page(Place.Kitchen, Table(230, Ground, 900, 240), Friend("bear", -560, Pose.Wave, 1.1f), Big("🥣", 230, 30, 280), Big("🍒", -90, -30, 160).Comes(2.6f), Big("🍒", 560, -30, 160).Comes(3), Big("🍍", 430, 60, 210))),
        ([("bear", "Are the strawberries sweet? I have to taste one. Mmm!"), ("fox", "Bear! That was four!")],
            Page(Place.Kitchen, [Friend("bear", -300, size: 1.2f, holds: "🍓").Does(Pose.Cheer, 3.2f), Friend("fox", 1200).Walks(520, 2.6f).Does(Pose.Point, 4.2f), .. SideBySide(4, 170).Select((x, i) => Big("🍓", 80 + x, 270, 140).Leaves(1.2f + i * .6f).Sounds("fx:pop", 1.2f + i * .6f))])),
        ([("bear", "Is the pineapple good? Yes! And the kiwi? Yes, yes!")],
            Page(Place.Kitchen, Friend("bear", 0, size: 1.2f, holds: "🍍").Gets("🥝", 2.4f).Does(Pose.Cheer, 4.2f), Big("🍍", -560, 60, 330).Leaves(2), Big("🥝", 560, 60, 330).Leaves(3.8f))),
        ([("rabbit", "Hello, Bear! Here we are. We are so hungry!"), ("bear", "Oh! Hello … The salad is … very small.")],
            Page(Place.Garden, Friend("bear", -560, Pose.Think, 1.05f), Big("🥣", -190, -230, 230), Friend("rabbit", 1100, size: .9f).Walks(130), Friend("mouse", 1250, size: .9f).Walks(400), Friend("panda", 1400, size: .9f).Walks(760, .2f))),
        ([("fox", "There is one cherry in the bowl. One!"), ("bear", "Sorry. I had to taste everything.")],
            Page(Place.Garden, Big("🥣", 90, -110, 470), Big("one cherry", 30, -15, 170).Comes(1), Friend("bear", -560, Pose.Think, 1.05f), Friend("fox", 640, Pose.Point, 1.05f))),
        ([("rabbit", "We have a watermelon and a coconut!"), ("bear", "Hooray! But this time, you taste it!")],
            Page(Place.Garden, new Confetti(), Big("🍉", -60, -130, 400), Big("🥥", 290, -200, 250), Friend("bear", -620, Pose.Cheer, 1.05f), Friend("rabbit", 640, Pose.Cheer, 1.05f))));

    public Node V2() => TellAndAsk(words);

    /// <summary>
    /// The first word of a name is the size by which V3 sorts. The four big ones must come first
    /// and the four small ones after them, for V3 cuts the list in the middle, and its script shows
    /// four things on each page.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] salad =
        [("big pineapple", "🍍"), ("big watermelon", "🍉"), ("big coconut", "🥥"), ("big melon", "🍈"), ("small cherry", "one cherry"), ("small strawberry", "🍓"), ("small kiwi", "🥝"), ("small blueberries", "🫐")];

    // Big fruit for one, small fruit for the other.
    public Node V3()
    {
        // Each sentence names its four things in the order of salad. The script puts up one mark
        // after each quarter of the clip, so another order would mark the wrong fruit.
        string[] lines = ["These are big: a pineapple, a watermelon, a coconut and a melon.", "And these are small: a cherry, a strawberry, a kiwi and blueberries."];
        var part = new C4_L11_V3 { dragMode = ITemDragDropMode.SlotMultiItem, intro_strs = lines, intro_audios = Spoken(lines) };
        // The big ones make the upper row and the small ones the lower, at x -340, 20, 380 and
        // 740. The panels are all alike; only the picture, 280 or 160, shows the size.
        part.objs = [.. salad.Select((f, i) => Panel(f.Name, -340 + i % 4 * 360, i < 4 ? 235 : -130, 320, 320, Color.White, RightMark(320, 320), Pic(f.Picture, 0, 0, i < 4 ? 280 : 160)))];
        // Takes in the very nodes of objs, so objs has to be filled before this line; until then
        // it is empty.
        part.intro = Group("intro", 0, 0, 0, 0, [Friend("bear", -760, Pose.Point), .. part.objs]);
        // The card is known only by "big" or "small", so any four of the right size will do, in
        // any order.
        part.dragItems = [.. salad.Select(f => new Card { _identifier = f.Name.Split(' ')[0], _sprite = f.Picture })];
        // The full name tells the cards apart. With it the script finds the eaten pieces in the
        // bowls before the next question.
        part.dragItemList = [.. salad.Select(f => DragCard(f.Name, 200, 200, f.Picture))];
        // Each bowl gets all eight pictures, the mouse's with the small ones first. The names bear
        // and mouse are the second half of the answers below.
        PlacesFor(part, Fruit.Bowl("bear", -310, 170, 480, "orange", salad), Fruit.Bowl("mouse", 380, 170, 480, "blue", [.. salad[4..], .. salad[..4]]));
        // Each question must want exactly four cards, because the script ends it at the fourth.
        // The small fruit can be asked for twice, since all cards come back before each question.
        part.problems =
        [
            Ask("I like big fruit! Put all four in my bowl.", "big,bear"), "mouse".Asks("I'm small, and I like small fruit. Four, please!", "small,mouse"),
            Ask("I'm still hungry. Now give me the small fruit, too!", "small,bear"),
        ];
        // Stays away until the script shows it after the two pages. Steps of 3 around 8 use each
        // place once and mix big with small: the first three cards go to places 0, 3 and 6, at x
        // -770, -110 and 550. It needs the bowls, so PlacesFor comes before it.
        part.quiz = Later(Group("quiz", 0, 0, 0, 0, Friend("bear", -760, Pose.Wave, .9f, -130), Friend("mouse", 800, Pose.Wave, 1.1f, -130), Table(35, Ground, 1250, 276), Group("bowls", 0, 0, 0, 0, part.slotItemList),
            Group("fruit", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i * 3 % 8 - 3.5f) * 220, -270)))));
        return On(Place.Kitchen, Scene(part, part.intro, part.quiz));
    }

    /// <summary>
    /// Lie is how many are on the table and Wanted how many the bowl needs. Wanted must not be more
    /// than Lie, or the question could never be finished. Lie adds up to 12, and the layout below
    /// counts on that.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, int Lie, int Wanted, string Line)[] fruit =
            [("cherry", "one cherry", 4, 3, "Put three cherries in the bowl."), ("kiwi", "🥝", 3, 2, "Now two kiwis, please."), ("strawberry", "🍓", 4, 4, "Four strawberries! I like them so much."), ("coconut", "🥥", 1, 1, "And one coconut. Only one!")];
        (string Name, string Kind, Sprite Picture)[] things = [.. fruit.SelectMany(f => Enumerable.Range(1, f.Lie).Select(n => ($"{f.Name} {n}", f.Name, f.Picture)))];
        // Counts and questions come from the same list, because the script looks up the count by
        // the question's number.
        var part = new C4_L11_V4 { dragMode = ITemDragDropMode.SlotMultiItem, fruit_counts = [.. fruit.Select(f => f.Wanted)], problems = [.. fruit.Select(f => Ask(f.Line, $"{f.Name},bowl"))] };
        // All cards of a kind share its name, so any two of the three kiwis are right.
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Kind, _sprite = t.Picture })];
        part.dragItemList = [.. things.Select(t => DragCard(t.Name, 165, 165, t.Picture))];
        PlacesFor(part, Fruit.Bowl("bowl", 140, 265, 460, "violet", [.. things.Select(t => (t.Name, t.Picture))]));
        // Steps of 5 around 12 give each card its own place and part the cards of one kind. Places
        // 0 to 5 are the upper row, the rest the lower: card 2 gets place 10, which is x 300 in
        // the lower row.
        var scene = On(Place.Garden, Scene(part, Friend("bear", -770, Pose.Point, 1), Table(140, Ground, 640, 381), part.slotItemList[0],
            Group("fruit", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i * 5 % 12 % 6 - 2.5f) * 200, i * 5 % 12 < 6 ? -110 : -290)))));
        // One more appears every .7 with its pop, so that one can count along: three come at .4,
        // 1.1 and 1.8. Four are drawn smaller and closer to fit beside Bear.
        Node Counted(Sprite picture, int count) => Page(Place.Garden, [Friend("bear", -640, Pose.Point, 1.1f), .. SideBySide(count, count > 3 ? 285 : 330).Select((x, i) => Big(picture, 280 + x, 60, count > 3 ? 260 : 300).Comes(.4f + i * .7f).Sounds("fx:pop", .4f + i * .7f))]);
        // The numbers here repeat Wanted, in the words and in the pictures, and must change with
        // it. The single coconut has no page.
        return AfterStory(scene, ("One, two, three! Three cherries.", Counted("one cherry", 3)), ("One, two! Two kiwis.", Counted("🥝", 2)), ("One, two, three, four! Four strawberries.", Counted("🍓", 4)));
    }

    public Node V5() => Dialogue(
        ("fox", "Good morning! Do you have cherries?", "🍒"), ("🐷", "Yes, I do. How many cherries do you want?", "❓"),
        ("fox", "A hundred, please!", "💯"), ("🐷", "A hundred! Do you have a big bag?", "👜"),
        ("fox", "No, I don't. But I have a big mouth.", "😋"), ("🐷", "And how many pineapples do you want?", "🍍"),
        ("fox", "One. Ouch! It has a lot of thorns.", "🌵"), ("🐷", "Don't eat it with its hat, Fox!", "😂"));

    public Node V6() => NameThem(words);

    /// <summary>
    /// By position in words: pineapple, watermelon, cherry, kiwi and strawberry.
    /// </summary>
    public Node V7() => Shadows([words[2], words[4], words[0], words[3], words[1]]);

    public Node V8()
    {
        const string line = "Ten friends want fruit salad. Help Bear!";
        // Ten questions share eight pictures, so cherry and pineapple are each the answer twice.
        // The last two ask what was told before: the one cherry left in V1 and the thorns in V5.
        return Closing(FindSeveral(new C4_L11_V8 { init_str = line, init_audio = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("bowl", "🥣"), ("bear", "🐻")],
            ("Fox wants something with milk in it.", "coconut"), ("Mouse is small. She wants small, red fruit in twos.", "cherry"), ("Panda likes the big one. It's red inside.", "watermelon"), ("Rabbit likes green fruit in a brown coat.", "kiwi"),
            ("Pip wants the fruit with the green hat.", "pineapple"), ("Owl likes red fruit with yellow dots.", "strawberry"), ("Where do we put all the fruit?", "bowl"), ("Who has to taste everything?", "bear"),
            ("One was still in Bear's bowl. What was it?", "cherry"), ("Ouch, it has thorns! What did Fox buy?", "pineapple")));
    }
}
