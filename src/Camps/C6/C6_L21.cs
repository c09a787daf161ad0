/*
 * Holds the lesson's cover data, its words and the picture names its scenes share, and builds the
 * scene V8. There ten riddles are answered by dragging one of six cards onto a page, and each
 * answer brings its own pieces. The list of cards and the list of riddles feed everything else by
 * index or by name: the problems, the replies, the pieces on the page and the cards on offer.
 * Beside, OnPage and the card sizes come from the same class, where V6 uses them too.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Post;

namespace Kestova.Camps;

/// <summary>Pip sends her aunt a leaf, a picture and a kiss. The stamp sticks to her beak.</summary>
public sealed partial class C6_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A letter to London", "📮");

    /// <summary>
    /// Runs side by side with Hosts, eight entries each. The fifth pair, the beach and the mouse,
    /// fits V5, and the sixth, the classroom and the owl, fits V6, so a change of order has to be
    /// made in both.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Shop, Place.Shop, Place.Street, Place.Beach, Place.Classroom, Place.Sea, Place.Station];

    /// <summary>
    /// Six pictures in one string, the parcel twice. Each takes more than one char, so the string
    /// can't be cut up or counted by char.
    /// </summary>
    public override string ShopGoods => "📦📚📮🖊️📦🎁";

    public override string[] Hosts => ["pip", "jun", "bear", "fox", "mouse", "owl", "pip", "panda"];

    /// <summary>
    /// The names return as card names in V6 and V8 and must be spelled alike there. "queue" is a
    /// card in both scenes but no word here, which is why V8 takes its picture straight from Post.
    /// </summary>
    public override Word[] Words =>
    [
        new("envelope", Post.Envelope),
        new("stamp", Post.Stamp),
        new("postcard", Post.Postcard),
        new("scales", Post.Scales),
        new("send", Send),
    ];

    public override Phrase[] Phrases => ["Can I have a stamp, please?", ("How much is it to London?", "✉️")];

    public override Phrase[] Tale => ["Pip writes to her aunt in London.", "She sends a drawing, a leaf and a kiss, and forgets the stamp."];

    /// <summary>
    /// Whale is both a picture and a speaker: V5 gives it to Pic, names it as the one who talks on
    /// two pages and passes it to Speaks, so the three must stay the same string.
    /// </summary>
    const string Aunt = "🐔", Hen = "aunt in a red hat", Penguin = "🐧", Whale = "🐳";

    /// <summary>
    /// Ten riddles share six cards: stamp, envelope, queue and scales are each the answer twice,
    /// postcard and send once. A card therefore can't have one fixed result; what it brings depends
    /// on the riddle.
    /// </summary>
    public Node V8()
    {
        const float x = -190, y = 0;
        // A method and not a variable, because the beach is needed twice in one riddle: as the
        // page itself and, built anew, as the photo on the postcard.
        static Node Sunny() => View(Place.Beach, 1.4f, -200, 40, Pic("🏖️", 130, -130, 640).Floating(), Friend("mouse", -430, Pose.Wave, 1.5f, -420).Feels(Feeling.Happy), Pic("☀️", -100, 330, 260));
        // These nodes, and those below up to heavy, are named because each is shown on a page and
        // then handed to Gone in the same riddle.
        Node box = Pic("📦", 40, 0, 680).Floating(), licks = Bear(-480, Pose.Ask, 1.6f, -560).Feels(Feeling.Yummy), stops = ThePostman(-620, Pose.Refuse, .95f).At(-620, -430);
        // Its back doesn't tell that the stamp is missing.
        Node back = Pic("✉️", 190, -150, 680), closed = Pic("✉️", 100, -140, 800);
        var wet = Friend("rabbit", -190, Pose.Hold, 1.3f, -430, "📄").Feels(Feeling.Worried);
        // Letter and Pip are one node, so a single Gone clears both before she turns up again
        // inside the envelope.
        var pushed = AsOne(Letter(60, -130, 760), Pip(-560, Pose.Push, 1.5f).AtIt().FacingRight());
        // Only the letter is in here. Pip stands beside it on the page and stays when the letter
        // goes.
        var kissed = Letter(120, -130, 760, Pic("💋", 250, -170, 210));
        var heavy = Friend("panda", -190, Pose.Stand, 1.25f, -430).Feels(Feeling.Worried);
        (string Name, Sprite Picture)[] cards =
        [
            ("envelope", "✉️"), ("stamp", PictureOf("stamp")), ("postcard", PictureOf("postcard")),
            ("scales", PictureOf("scales")), ("send", PictureOf("send")), ("queue", Post.Queue),
        ];
        (string Line, string Answer, string Reply, Node Seen, Node[] Then)[] asked =
        [
            ("It's small, and you lick it. What is it?", "stamp", "It's a stamp, and it tastes of glue.",
                Office(2, 200, licks, back),
                [Gone(licks), Gone(back), Bear(-480, Pose.Shrug, 1.6f, -560).Feels(Feeling.Surprised).OnFace(Pic(Post.Stamp, 0, 0, 0), .26f, .36f), Pic(Post.Envelope, 190, -150, 720)]),
            ("It's made of paper, and the letter goes in it. What is it?", "envelope", "An envelope! Don't tickle it.",
                View(Place.Bedroom, 1.6f, -200, 40, pushed),
                [// She pushes it in, and falls in after it.
                Gone(pushed), AsOne(Box(-190, -180, 1000, 460, 20, "#E3E9F3", "#CBD6E8"), Letter(-360, 30, 560).Turned(-8), Pip(70, Pose.WakeUp, 1.25f, 310).Turned(-180),
                    Box(-190, -230, 1000, 360, 20, Color.White, "#E3E9F3"), Stroke("M -680 60 L -190 260 L 300 60", 12, "#B9C6DC")).Comes(.1f).Wobbles(4, .7f)]),
            ("They're standing one behind the other, and they're all waiting. What is it?", "queue", "It's a queue. Hello, Snail!",
                Office(1.5f, 0, Friend("fox", -680, Pose.Toes, 1.05f, -430).FacingRight()),
                [Bear(-330, Pose.Nose, 1.1f).FacingRight().Feels(Feeling.Bored).Comes(.1f), Friend("rabbit", 40, Pose.Think, 1.05f, -430).FacingRight().Feels(Feeling.Bored).Comes(.3f), Snail(400, 1.2f).Comes(.5f), Pic("🕸️", 40, 260, 200).Comes(.9f)]),
            ("How heavy am I? What do I need?", "scales", "These are scales. Now I must stand still!",
                View(Place.Bathroom, 1.5f, 200, 40, heavy).Bare(),
                [Gone(heavy), Kit.Scales("90 kg", -190, -279, 560).Comes(.1f), Friend("panda", -190, Pose.Toes, .95f, -111).Feels(Feeling.Surprised).Floating()]),
            ("Grandma wants to see the sea! What can Mouse send her?", "postcard", "<by=mouse>A postcard! Look, Grandma, that's me.",
                Sunny(),
                [Box(-190, 10, 1110, 760, 16, Color.White, "#F1ECDD").Comes(.1f), Photo(Sunny(), -190, 50, 1030).Comes(.1f), Text("Sun! Sea! Me!", 74, -190, -300, 1000, weight: 800).Comes(.1f)]),
            ("A kiss for Auntie! What do we do with it?", "send", "Let's send it before it gets cold!",
                View(Place.Garden, 1.6f, 0, 40, kissed, Pip(-520, Pose.Mouth, 1.5f, -480)),
                [Gone(kissed), Pic(Postbox, 160, -80, 760).Floating(), Pic("✉️", -320, 60, 300).Moves(130, 130, .2f, .7f).Leaves(1), Pic("❤️", -130, 330, 190).Comes(1)]),
            ("How heavy is this box? Where does it go?", "scales", "Thirty kilos! Is Bear in there?",
                View(Place.Street, 1.5f, -200, 40, ThePostman(-640, Pose.Push, 1.05f).At(-640, -430).AtIt().FacingRight(), box),
                [Gone(box), Pic("🐻", 40, 310, 300).Comes(.6f), OnScales("open-box", "30 kg", 40, -430, 620)]),
            ("Stop! The corner is empty. What's missing?", "stamp", "<by=👨🏻>A flower! Now I can take it.",
                View(Place.Hills, Mood.Evening, 1.4f, 0, 40, stops, closed),
                [Gone(stops), Gone(closed), ThePostman(-620, Pose.Cheer, .95f).At(-620, -430), Pic(Post.Envelope, 100, -140, 860), Pic(Post.Stamp, 372, -19, 220).Comes(.1f)]),
            ("It's raining! Where does the letter stay dry?", "envelope", "In an envelope! And Rabbit, too.",
                View(Place.Park, Mood.Rain, 1.5f, -200, 40, wet),
                [Gone(wet), AsOne(Friend("rabbit", -190, Pose.Stand, 1.3f, -400), Box(-190, -210, 960, 440, 24, Color.White, "#E3E9F3"), Stroke("M -660 0 L -190 220 L 280 0", 12, "#B9C6DC")).Comes(.1f).Wobbles(3, .7f)]),
            ("Six friends and one window! What is it?", "queue", "<by=owl>What a queue! I'm reading my book.",
                Office(1.5f, 200, TheClerk(-740, Pose.Stand, 1.1f, -260), Box(-740, -290, 400, 270, 12, "#57B37C", "#3F9664"), Plank(-740, -150, 430, 40, "#FFE9C2"), Friend("owl", 450, Pose.Read, 1.15f, -430)),
                [// The line goes back through the hall.
                AsOne(new[] { "bear", "fox", "panda", "rabbit", "mei" }.Select((who, i) => Friend(who, i * 158 - 420, Pose.Stand, 1 - i * .07f, i * 22 - 430).Comes(.1f + i * .1f)).Reverse())]),
        ];
        // Replies, clips and problems are all drawn from asked in the same order, so index 3 is
        // the panda's riddle in each. An answer reads "scales,postbox": the card, then the name of
        // the group it is dropped on.
        var part = new C6_L21_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            rightstring = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},postbox"))],
        };
        // Built from cards in the same order as dragItemList, so that index 1 is the stamp in
        // both.
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, CardWidth, CardHeight, c.Picture))];
        // Each card gets ten groups, one per riddle, and those it doesn't answer stay empty to
        // keep the count. For "scales" only the fourth and the seventh are filled, with the
        // panda's scales and the box's. Leaving the empty ones out would move the seventh to
        // second place.
        var page = Group("postbox", x, y, 1500, 1000,
        [
            new Shape { Color = Color.Clear },
            .. cards.Select(c => Later(c.Name, WithEachQuestion(asked.Select(a => OnPage(x, y, a.Answer == c.Name ? a.Then : []))))),
        ]);
        PlacesFor(part, page);
        // Things stand on a trolley that comes along.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, Beside(i).X, Beside(i).Y).AsThing())];
        // The posts at 622 and 918 stand 148 to either side of 770, the x of the cards. A card at
        // 235 ends at 101, half its height of 268 lower, and its plank is set at 95, so the card
        // seems to stand on it.
        var trolley = AsOne(Box(622, -60, 22, 900, 10, "#3DA66B", "#2F8A57"), Box(918, -60, 22, 900, 10, "#3DA66B", "#2F8A57"), AsOne(Enumerable.Range(0, 3).Select(i => Plank(770, Beside(i).Y - 140, 350, 34))));
        // Letters hang on a string, and the last page shows where they all go.
        Node[] sent = [.. Enumerable.Range(1, 10).Select(i => Named($"sent {i}", Pic(i % 3 == 0 ? "💌" : "✉️", -650 + i * 98, 478, 96)).With(i))];
        // All ten pages wait in Later here, the first one too. The ten strings after the 3 go with
        // the ten riddles, and each holds two card indexes that aren't the answer's: the first
        // answer is the stamp, index 1, and its string is "2,3". A new or moved riddle needs its
        // string in the same place, and the letters on the string above count to ten as well.
        return WithCounter(
            On(Place.Station,
                Scene(part,
                    Named("panel", Group("", 0, 0, 0, 0, Named("pictures", AsOne(asked.Select(a => Later(a.Seen)))))),
                    page,
                    AsOne(sent),
                    Group("cards", 0, 0, 0, 0, [trolley, FewAtOnce.Of(part.dragItemList, homes, 3, "2,3", "2,4", "0,3", "4,5", "1,3", "3,5", "0,5", "2,4", "1,3", "2,4"), .. homes]))),
            part,
            London(1.4f, 200, Pic(Hen, -540, -80, 760).Floating(), Pic("open-box", 230, -190, 760).Floating(), Pip(230, Pose.Cheer, 1.15f, -230), Pic("💋", 560, 260, 190).Comes(.6f)))
            .Ends("pip", "The last parcel is me! Hello, Auntie!");
    }
}
