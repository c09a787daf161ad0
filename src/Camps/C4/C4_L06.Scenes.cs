/*
 * Holds the lesson's cover, its rooms, hosts and words, and builds its eight scenes. Story, song,
 * word practice, dialogue and reading hand their data to shared builders. V4, V7 and V8 make a
 * part, C4_L06_V4, C4_L06_V7 or C4_L06_V8, fill its lists and put the same nodes into the scene,
 * so that the part can show, hide and move them later. Names link cards, nodes and answers there,
 * and a name has to be spelled alike in all of them.
 */
namespace Kestova.Camps;

/// <summary>Panda gets five presents, and the smallest one is the loudest.</summary>
public sealed class C4_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy birthday, Panda!", "🎂");

    /// <summary>
    /// Eight rooms and, below, eight hosts, in the order of V1 to V8: the fifth are the shop and
    /// the fox, who speaks first in V5. A scene that changes its place has to keep its entry here
    /// in step.
    /// </summary>
    public override Place[] Places => [Place.Party, Place.Party, Place.Garden, Place.Party, Place.Shop, Place.Kitchen, Place.LivingRoom, Place.Party];

    public override string[] Hosts => ["panda", "pip", "mei", "pip", "fox", "rabbit", "panda", "panda"];

    /// <summary>
    /// Each has the word, its picture, a sentence that contains it and a question that must not,
    /// because the word is the answer. V3 and V6 both practise this same list.
    /// </summary>
    static readonly Word[] words =
    [
        new("birthday", "🎂", "Today is Panda's birthday.", "You are one year older today! What day is it?"),
        new("present", "🎁", "This present is for you.", "What can you open?"),
        new("candle", "🕯️", "Blow out the candle!", "What can you blow out?"),
        new("card", "💌", "Pip gives Panda a card.", "What can you read?"),
        new("balloon", "🎈", "The balloon is red.", "What can fly up to the sky?"),
    ];

    /// <summary>
    /// The parcel leaves at the moment the thing inside comes, so one seems to turn into the other.
    /// The thing sits a fifth of the size higher: 60 for a box of 300.
    /// </summary>
    static Node Box(Sprite inside, float x, float size, float at) => Group("box", x, -200, 300, 300, Figure("🎁", 0, 0, size).Leaves(at), Big(inside, 0, size * .2f, size).Comes(at));

    /// <summary>
    /// Each page has its two lines and one picture, and the times follow the lines: the first box
    /// opens at about 1, the second at 3, when the second line is due. On the first page the
    /// parcels shrink from 210 to 90 while their middles sink from -190 to -254, so that their
    /// lower edges stay almost level, from -295 to -299. The smallest parcel does not use Box,
    /// since its whistle is shown much larger than the parcel, 320 against 170.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Happy birthday, Panda! Five presents are for you."), ("panda", "Thank you! I open the big ones first.")],
            Page(Place.Party, [Friend("panda", -560, Pose.Cheer), Friend("pip", 700, Pose.Point), .. SideBySide(5, 165).Select((x, i) => Figure("🎁", 60 + x, -270 + (5 - i) * 16, 210 - i * 30))])),
        ([("panda", "A football! Thank you, Fox!"), ("panda", "And a book! Thank you, Owl!")],
            Page(Place.Party, Box("⚽", -230, 300, 1), Box("📚", 130, 280, 3), Friend("panda", -660, Pose.Cheer), Friend("fox", 520, Pose.Wave, .95f), Friend("owl", 800, Pose.Cheer, .9f))),
        ([("panda", "A hat! And what is in this box?"), ("bear", "It's a cake. I ate only a small piece!")],
            Page(Place.Party, Box("🎩", -230, 280, .8f), Box("🍰", 150, 280, 3), Friend("panda", -660, Pose.Point), Friend("bear", 640, Pose.Think))),
        ([("panda", "And this is the smallest present. It's from Mouse."), ("panda", "It's a whistle!")],
            Page(Place.Party, Figure("🎁", 0, -260, 170).Leaves(3.3f), Big("whistle #FFB02E", 0, -210, 320).Comes(3.3f), Friend("panda", -480, Pose.Think).Does(Pose.Cheer, 3.6f), Friend("mouse", 460, Pose.Cheer, 1.3f))),
        ([("panda", "Peep! Peep! Peep!"), ("fox", "Oh no! Panda, please stop! It's very late.")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("panda", -480, Pose.Cheer).Sounds("tune@flute:C7:0.15 -:0.1 C7:0.15 -:0.1 C7:0.4", .4f), Big("🎵", -230, 260, 150).Comes(.5f), Big("🎶", 0, 330, 170).Comes(.9f), Friend("fox", 480, Pose.Think).Does(Pose.Wave, 3))),
        ([("mouse", "Nobody can sleep now."), ("panda", "Then we can have a party all night! Peep!")],
            Page(new Backdrop(Place.Garden, Mood.Night), new Confetti(), Friend("panda", 0, Pose.Cheer), Friend("mouse", -420, Pose.Cheer, 1.2f), Friend("fox", 440, Pose.Cheer), Friend("bear", 800, Pose.Cheer, .9f), Friend("pip", -760, Pose.Cheer))));

    public Node V2() => Song("pip", "balloons",
        ("Panda, Panda, it's your day!", Party("panda", "pip", "🎂")),
        ("Blow the candles, hip hooray!", Party("panda", "pip", "🕯️")),
        ("Here's a present, big and blue!", Party("fox", "panda", "present #3F8BE0")),
        ("Here's a birthday hug for you!", Party("bear", "panda", "💛", 60)));

    /// <summary>
    /// Two friends with one thing between them. The heart of the last verse is the only one that
    /// gives its own height, 60, and so floats above the others' -150.
    /// </summary>
    static Node Party(string left, string right, Sprite thing, float y = -150) => Page(Place.Party, Friend(left, -430, Pose.Cheer), Friend(right, 430, Pose.Cheer), Figure(thing, 0, y, 400));

    public Node V3() => TellAndAsk(words);

    /// <summary>
    /// Shows an example with Fox and Bear, then lets the child tap giver and taker. Each friend's
    /// group is named as in the answers. Its "gift" group has to stay the second child with "obj"
    /// in it, because C4_L06_V4 finds the present by that position; if neither friend has one, it
    /// returns early and nothing flies.
    /// </summary>
    public Node V4()
    {
        (string Who, Sprite Gift, float Size)[] friends = [("pip", "🎂", 1), ("mouse", "🎈", 1.1f), ("panda", "🍰", .8f), ("fox", "🎁", .85f), ("rabbit", "💌", .9f)];
        // The giver comes first in each answer. C4_L06_V4 compares the start of the answer with
        // the friend touched first, so "pip,panda" sends the cake from Pip to Panda whichever of
        // them was tapped first.
        var part = new C4_L06_V4 { introSectionCount = 1, answerList = ["pip,panda", "mouse,panda", "fox,rabbit", "panda,mouse", "rabbit,fox"], wrongAudio = "fx:wrong" };
        // Two lines for the example, then five in the order of answerList: "Fox gives Rabbit a
        // present." is the third of them and belongs to "fox,rabbit".
        Tell(part, ("pip", "Look! Fox gives Bear a balloon."), ("pip", "Fox gives, and Bear gets it. Now you! Tap the two friends."),
            ("pip", "Pip gives Panda the cake."), ("pip", "Mouse gives Panda a balloon."), ("pip", "Fox gives Rabbit a present."), ("pip", "Panda gives Mouse a piece of cake."), ("pip", "Rabbit gives Fox a card."));
        // Before, the balloon glides from Fox towards Bear, who just stands; after, it is up at
        // Bear's side and he cheers.
        Node Told(bool isThere) => Page(Place.Party, Friend("fox", -420, Pose.Point), Friend("bear", 420, isThere ? Pose.Cheer : Pose.Stand), isThere ? Figure("🎈", 215, 215, 260) : Figure("🎈", -225, 60, 260).Moves(190, 60, 1.2f, 1.6f));
        // The second state waits hidden, so the example starts with the balloon still at Fox.
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height, Told(false), Later(Told(true)));
        // The second child holds what somebody can give.
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height, new Backdrop(Place.Party), Group("friends", 0, 0, World.Width, World.Height, friends.Zip(SideBySide(5, 360), (f, x) =>
            Group(f.Who, x, -80, 330, 540, new Shape { Color = Color.Clear }, Group("friend", 0, -265, 0, 0, Friend(f.Who, 0, size: f.Size, y: 0)),
                Group("gift", 0, 0, 200, 200, Later("obj", Group("", 0, 0, 200, 200, Pic(f.Gift, 0, 0, 200)))), RightMark(330, 540), WrongSign(180)).Calls(part.buttonCallBack)))));
        return Scene(part, part.introTrans, part.excerciseTrans);
    }

    public Node V5() => Dialogue(
        ("fox", "Good morning! I need a present for Panda.", "🎁"), ("bear", "How old is he today?", "🎂"),
        ("fox", "He is seven. He likes music and cake.", "🎵"), ("bear", "Here is a big drum! It's very loud.", "🥁"),
        ("fox", "No, thank you! Do you have a small present?", "🤏"), ("bear", "Yes! This whistle is very small.", "whistle #FFB02E"),
        ("fox", "It's so small! Is it quiet?", "🤫"), ("bear", "Hm. Happy birthday to you all!", "🙉"));

    public Node V6() => ReadTheCard(words);

    // Each parcel has its word on a label, and scissors open it.
    public Node V7()
    {
        (string Name, Sprite Inside, string Line, string Reply)[] parcels =
        [
            ("ball", "⚽", "Fox gives me something round.", "A ball! Let's play!"), ("hat", "🎩", "I can wear it on my head.", "A hat! Do I look nice?"), ("candle", "🕯️", "It's for my cake. I can blow it out.", "A candle! One, two, three, blow!"),
            ("book", "📖", "I can read it in bed.", "A book about bears!"), ("whistle", "whistle #FFB02E", "It's very small and very loud!", "A whistle! Peep, peep!"),
        ];
        const string opening = "So many parcels! Read the words and open them with me.";
        var part = new C4_L06_V7 { initStr = opening, initAudio = Spoken(opening, "panda"), cursorTexture = "✂️" };
        // Matched by name with answer_list when a parcel is opened, so each card needs an answer
        // of the same name.
        part.cards = [.. parcels.Select(p => new Card { _identifier = p.Name, _rightdescription = p.Reply, _rightaudio = Spoken(p.Reply) })];
        // Shared by the parcels and the things inside them, so each thing appears right above its
        // own parcel. Steps of 292 leave 22 between parcels that are 270 wide.
        float[] xs = [.. SideBySide(5, 292).Select(x => 200 + x)];
        part.cardTransList = [.. parcels.Zip(xs, (p, x) => Group(p.Name, x, -60, 270, 400, new Shape { Color = Color.Clear }, RightMark(270, 400),
            Group("parcel", 0, 0, 270, 400, Pic("🎁", 0, -55, 265), Panel("label", 0, 145, 262, 104, Color.White, Text(p.Name, 66, 0, 0, 240, 100, weight: 800))), WrongSign(170)))];
        // Hidden at first; C4_L06_V7 shows the one for the opened parcel and hides the one before.
        part.answer_list = [.. parcels.Zip(xs, (p, x) => Later(Named(p.Name, Group("", x, 300, 220, 220, new PopUp(), Pic(p.Inside, 0, 0, 220)))))];
        // Numbers count places in parcels: hat, book, ball, candle, whistle. The second sentence
        // names the parcel, so the riddle is also an exercise in finding the written word.
        part.problems = [.. new[] { 1, 3, 0, 2, 4 }.Select(i => Ask($"{parcels[i].Line} Open the {Marked(parcels[i].Name)}!", parcels[i].Name))];
        return On(Place.LivingRoom, Scene(part, [Host(Pose.Cheer), .. part.cardTransList, Group("inside", 0, 0, 0, 0, part.answer_list)]));
    }

    /// <summary>
    /// The same kind of game with all friends and presents in view at once, so nothing has to be
    /// laid out anew for a question.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] gifts = [("cake", "🎂"), ("candle", "🕯️"), ("balloon", "🎈"), ("card", "💌"), ("ball", "⚽"), ("book", "📖"), ("hat", "🎩")];
        (string Who, float Size)[] friends = [("bear", .78f), ("mouse", 1.05f), ("fox", .82f), ("rabbit", .88f), ("panda", .8f)];
        var part = new C4_L06_V8 { dragMode = ITemDragDropMode.Return };
        part.dragItems = [.. gifts.Select(g => new Card { _identifier = g.Name })];
        // Same order as the cards above, since both come from gifts.
        part.dragItemList = [.. gifts.Select(g => Taker(g.Name, g.Picture, 180, RightMark(180, 180), WrongSign(120)))];
        // Whoever is touched takes it into the hands.
        PlacesFor(part, [.. friends.Zip(SideBySide(5, 350), (f, x) => Group(f.Who, x, 20, 160, 160, Group("reach", 0, 60, 330, 500, new Shape { Color = Color.Clear })))]);
        // The first three answers have one name and are tapped, the others name present and taker
        // and are dragged. C4_L06_V8 changes over after question 2 by counting, so a tapped
        // question added later on would not work.
        part.problems =
        [
            Ask("You can eat it, and it's for the birthday child. Tap it!", "cake"), Ask("Blow it out! What is it?", "candle"), Ask("Let it go, and it flies up to the sky. What is it?", "balloon"),
            Ask("Now the presents are for our friends. Give the ball to Fox.", "ball,fox"), Ask("The book is for Bear.", "book,bear"), Ask("This card is for you, Rabbit! Give it to her.", "card,rabbit"), Ask("Mouse wants the balloon.", "balloon,mouse"),
            Ask("Give Panda the hat.", "hat,panda"), Ask("The candle is for Panda, too.", "candle,panda"), Ask("And the cake? It's for the birthday child, Panda!", "cake,panda"),
        ];
        // The friends use the same SideBySide(5, 350) as the places made above, so each touch area
        // lies over its friend; a new distance has to go into both. The areas are 330 wide and
        // leave 20 between them.
        return On(Place.Party, WithCounter(Scene(part, Group("friends", 0, 0, 0, 0, friends.Zip(SideBySide(5, 350), (f, x) => Friend(f.Who, x, size: f.Size, y: -150))), Group("hands", 0, 0, 0, 0, part.slotItemList), Group("presents", 0, 0, 0, 0, part.dragItemList.Zip(SideBySide(7, 235), (g, x) => Home(g, x, -268)))), part));
    }
}
