/*
 * Builds three activities about lost things and the words whose, mine and yours. V3 asks for a
 * thing and offers three to choose from, V4 lets guests ask at a lost property desk, and V5 has
 * words dragged under pictures. Each method fills its own part object with questions and nodes and
 * returns the scene. Words are the link throughout: an answer, a card and a picture belong
 * together because their strings are equal. V4 and V5 take their pictures from the shared table of
 * lost things, while V3 lists its own. Several lists are also matched by position, so their order
 * matters.
 */
using static Kestova.Camps.Belongings;
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

// Whoever gets what is theirs does something with it.
public sealed partial class C6_L17
{
    /// <summary>
    /// V4 makes its cells from all eight entries, and V5 looks up seven of them by name; "keys" has
    /// no question there. A name must be spelled just as in the questions, guests and cards that
    /// use it. The field is static, so the pictures are fetched once and shared by both activities.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] lost =
        [
            ("whose", PictureOf("whose")), ("wallet", PictureOf("wallet")), ("newspaper", PictureOf("newspaper")), ("mine", PictureOf("mine")), ("walking stick", PictureOf("walking stick")), ("yours", PictureOf("yours")), ("glasses", Glasses),
            ("keys", Keys),
        ];

    /// <summary>
    /// A question runs from the place where it comes up to a view that shows the right thing in
    /// use. The wrong reply fits any of the wrong things, since it doesn't name one.
    /// </summary>
    public Node V3()
    {
        // Fills the place before the closing view in a question, because the setting already comes
        // from the rooms below. A call makes a new empty group, so the ten questions don't share
        // one node.
        static Node Nothing() => Group("", 0, 0, 0, 0);
        // Like Grandpa, but a little larger and lower by default: 1.2 and -450 instead of 1.1 and
        // -430.
        static Node Grandma(float x, Pose pose, float size = 1.2f, float y = -450, Sprite? holds = null) => Friend("grandma", x, pose, size, y, holds);
        // Each question is asked where it comes up, and what may help stands there.
        static Node There(Place place, Mood hour = Mood.Day, params IEnumerable<IPiece?> with) => Later(View(place, hour, 1.4f, 160, 60, with));
        // One room for each of the ten questions, in their order: the street for the news, the
        // beach for the ice cream, and so on to the bedroom at night. If a question moves, its
        // room must move too. The same node is put into the scene and handed to ThreeAtATime as
        // Rooms.
        var places = AsOne(
            There(Place.Street), There(Place.Beach), There(Place.Library), There(Place.Mountains), There(Place.Street, Mood.Evening),
            There(Place.Garden), There(Place.LivingRoom, Mood.Evening), There(Place.Park), There(Place.Kitchen), There(Place.Bedroom, Mood.Night));
        var part = new C6_L17_V3();
        // The six things all start at 0, 0 with size 400. Beside names the two wrong things for
        // the question at the same position: the first answer is "newspaper" and its entry is
        // "wallet, teapot", which makes three. An entry must not contain its own answer, and its
        // names must be among the six. In a question come the speaker, the line, the answer, the
        // right reply, the wrong reply and the two nodes.
        var scene = part.Of(Place.LivingRoom,
            [
                places,
                PictureQuestions.Lying(
                [
                    .. new (string Name, Sprite Picture)[] { ("glasses", Glasses), ("wallet", Wallet), ("keys", Keys), ("newspaper", Daily), ("teapot", "🫖"), ("walking stick", Stick) }
                        .Select(thing => (thing.Name, thing.Picture, 0f, 0f, 400f)),
                ]).With(new ThreeAtATime
                {
                    Rooms = places, Up = -150,
                    Beside =
                    [
                        "wallet, teapot", "newspaper, keys", "keys, newspaper", "teapot, newspaper", "wallet, glasses",
                        "keys, wallet", "newspaper, teapot", "walking stick, wallet", "glasses, teapot", "wallet, newspaper",
                    ],
                }),
            ],
            ("grandpa", "I want to know what's new in town. What do I need?", "newspaper", "Thank you! The newspaper smells of ink.", "I can't read that!", Nothing(),
                View(Place.LivingRoom, Mood.Day, 1.3f, [.. InHisChair(0, false, Grandpa(0, Pose.Sit, 1.3f).Feels(Feeling.Happy))])),
            ("grandpa", "I want to buy an ice cream. Where is my money?", "wallet", "Right, it's in my wallet. And one for you!", "There's no money in there.", Nothing(),
                View(Place.Beach, 1.4f, 0, 40, Grandpa(-260, Pose.Eat, 1.25f, -450, "🍦"), Pic("🍦", 420, 0, 760).Floating().Comes(.2f))),
            ("grandpa", "The letters are so small! What helps my eyes?", "glasses", "Oh! With my glasses I can see them.", "That doesn't help my eyes.", Nothing(),
                View(Place.Library, 1.8f, 0, 40, Wears(Grandpa(-330, Pose.Mouth, 1.5f, -700), "round glasses").FacingRight(), Panel("paper", 450, 60, 800, 480, "#FFFBF0", Text("abc", 360, 0, 0, 780, weight: 800)))),
            ("grandpa", "I have two legs. What is my third?", "walking stick", "Yes! My walking stick doesn't need a shoe.", "I can't walk with that.", Nothing(),
                View(Place.Hills, 1.6f, 0, 60, Grandpa(-330, Pose.Point, 1.15f, -440).FacingRight(), Pic(Stick, 280, -60, 760).Floating())),
            ("grandpa", "The door won't open. What does it need?", "keys", "Click! My keys open it.", "That doesn't open a door!", Nothing(),
                View(Place.Street, Mood.Evening, 1.5f, 200, 40, Near("open door", 300, -20, 960), Friend("🐈", 330, Pose.Wave, 1.2f, -430), Grandpa(-420, Pose.Hold, 1.2f, -440, Keys).Feels(Feeling.Happy))),
            ("grandma", "My friends are here, and their cups are empty.", "teapot", "The teapot is bowing to every cup.", "Tea doesn't come out of that!", Nothing(),
                View(Place.Garden, 1.5f, 0, 40,
                    [Friend("mum", -640, Pose.Cheer, .85f, -330), Friend("owl", -260, Pose.Clap, 1, -330), Friend("rabbit", 90, Pose.Clap, 1, -330), NearTable(-150, "#FFB3C7"),
                        Grandma(800, Pose.Hold, 1, -330), Box(374, -35, 22, 180, 11, "#B9703A").Comes(.9f), Pic("🫖", 545, 120, 360).Turns(32, .2f, .7f),
                        .. SideBySide(3, 390).Select(x => Pic("tea", x - 20, -150, 280))])),
            ("grandma", "There's something heavy in Grandpa's pocket, and it makes no noise.", "wallet", "It's his wallet. It's full of old tickets.", "That's not in his pocket.", Nothing(),
                View(Place.LivingRoom, 1.8f, -300, 40, [Pic(Wallet, 0, -110, 640).Floating(), .. Enumerable.Range(0, 5).Select(i => Pic("🎫", 0, 0, 260).Moves(-640 + i * 320, 240 + i % 2 * 90, .2f + i * .15f, .6f).Turns(i * 40 - 80, .2f + i * .15f, .6f))])),
            ("grandma", "What goes \"jingle, jingle\" when I run?", "keys", "My keys sing for me.", "Listen! That doesn't sing.", Nothing(),
                View(Place.Park, 1.4f, -200, 40, Grandma(-500, Pose.Run, 1.25f, -450, Keys).FacingRight().Moves(260, -450, .1f, 2.5f), Pic("🎶", -520, 240, 260).Comes(.3f), Pic("🎵", 560, 300, 220).Comes(.8f))),
            ("grandma", "I want to make a paper hat for Pip.", "newspaper", "The newspaper is from Monday. It's a Monday hat!", "That isn't paper.", Nothing(),
                View(Place.Kitchen, 1.5f, 200, 40, Friend("pip", 260, Pose.Cheer, 1.4f, -500, wears: "paper-hat").Feels(Feeling.Proud), Grandma(-460, Pose.Clap))),
            ("grandma", "Grandpa is asleep. What must I take off his nose?", "glasses", "Good night! His glasses are sleeping beside him.", "That isn't on his nose.", Nothing(),
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 40, Grandpa(-130, Pose.SleepInBed, 1.5f, -440), Table(700, -440, 400, 200), Pic(Glasses, 700, -200, 300), Pic("💤", 700, 30, 180)).Bare(Furnishing.Bed)));
        // This adds to the position the two already have, so it has to come after Of has set up
        // the scene. Only x changes, by 50.
        foreach (var who in new[] { "me", "wife" }) part.Node[who].Position += new Vector2(50, 0);
        return scene;
    }

    // Owl stays behind her counter, and things and people come to it.
    public Node V4()
    {
        // Has no backdrop of its own, so the office shows behind what lies on the counter. Pages
        // set elsewhere use Later(Close(...)) instead. Only the first page of the day goes without
        // Later, since it opens the story.
        static Node Comes(params IEnumerable<IPiece?> with) => Later(Group("page", 0, 0, World.Width, World.Height, with));
        // What nobody has asked for yet lies on the shelves behind her.
        static Node Office(Pose pose, Mood hour) => View(Place.Museum, hour, 1.6f, 200, 40,
            Box(130, 80, 1160, 560, 24, "#8A5A3C", "#6B4330"), Plank(130, 70, 1160, 34, "#C98E5C"),
            AsOne(new Sprite[] { "🧸", "☂️", "⚽", "🎸", "👒", "🧣", "🎒", "rubber-duck", "🪁", "🧤", "👢", "🎻" }.Select((thing, i) => Pic(thing, i % 6 * 184 - 330, i < 6 ? 175 : -70, 180))),
            hour == Mood.Night ? AsOne(Flat("darkness", 0, 0, 1924, 1084, "#14184C80", 0), Pic("soft light", -660, 120, 1100).Shining()) : null,
            Panel("sign", -60, 440, 660, 120, Color.Blue, Text("LOST PROPERTY", 72, 0, 0, 620, color: Color.White, weight: 800)),
            Friend("owl", -680, pose, 1.5f, -470), Box(0, -360, 2000, 400, 0, "#C98E5C", "#A8703F"), Plank(0, -170, 2000, 60, "#8A5A3C"));
        // Gives the hat the same spot and size on two pages in a row, so it doesn't jump when the
        // fox's page gives way to Grandpa's.
        static Node OnDesk(Sprite thing) => Big(thing, -60, -40, 420);
        (string Who, string Line, Node Page)[] day =
        [
            ("owl", "This is the lost property office. Everybody is looking for something!", Office(Pose.Wave, Mood.Day)),
            ("owl", "Whose hat is this?", Comes(OnDesk(Hat), Friend("fox", 420, Pose.Shrug, 1, -440), Grandpa(760, Pose.PointUp, .95f))),
            ("grandpa", "It's mine!", Comes(OnDesk(Hat), Grandpa(480, Pose.Cheer, 1.15f))),
            ("owl", "Here you are, it's yours.", Comes(Friend("grandpa", 480, Pose.Promise, 1.15f, -430, wears: Hat).Feels(Feeling.Happy))),
            ("owl", "A wallet! It has a photo of a cat.", Later(Close(Place.Museum, Mood.Evening, Big(Wallet, -330, -60, 760), Panel("photo", 420, 60, 640, 640, Color.White, new Springy(), Pic("cat laughs", 0, 0, 540)).Turned(8)))),
            ("owl", "A newspaper, and the puzzle is finished.", Later(Close(Place.Kitchen, Friend("mouse", -430, Pose.Hold, 1.9f, -470, "✏️").Feels(Feeling.Proud), Big(Daily, 330, 20, 760)))),
            ("owl", "A walking stick! Somebody is standing on one leg now.", Later(Close(Place.River, Mood.Evening, Friend("🦩", -260, Pose.Stand, 1.9f, -430).Turns(9, .4f, .6f).Turns(-9, 1.2f, .8f).Turns(0, 2.2f, .6f), Big(Stick, 430, -20, 700)))),
            ("owl", "Glasses! They're looking at us.", Comes(Big("jam jar glasses", -60, -90, 420).Moves(-622, 140, 1, .7f), Friend("pip", 400, Pose.Mouth, 1.2f, -440).Feels(Feeling.Scared), Friend("fox", 760, Pose.Eyes, 1, -440))),
            ("owl", "Whose keys are these? A door is very sad today.",
                Later(Close(Place.Street, Mood.Rain, Big(Keys, -430, -40, 640), Near("door", 360, -20, 960),
                    AsOne(new[] { -66, 66 }.Select(eye => Oval(360 + eye, 170, 58, 84, "#3A2B3B"))), Stroke("M -76 0 Q 0 -70 76 0", 24, "#3A2B3B").At(360, 10),
                    Pic("💧", 450, 70, 110).Moves(450, -330, .5f, 1)))),
            ("owl", "Now you work here. Find them!", Comes(AsOne(new[] { Wallet, Stick, Daily, Keys }.Select((t, i) => Big(t, -150 + i * 290, -40, 310))))),
        ];
        // The sixteen questions are two rounds of eight, and each word is the answer once in each
        // round. The first round fits the guests of the day and the second those of the night:
        // "wallet" is first Mum's money for the bus, then something that lives in a pocket, for
        // the kangaroo. A question moved across the middle would meet the wrong guest.
        var part = new C6_L17_V4
        {
            problems =
            [
                Ask("\"I need my money for the bus!\"", "wallet"), Ask("\"I can't open my front door!\"", "keys"),
                Ask("\"Hello? Is that a tree, or is it Bear?\"", "glasses"), Ask("\"My knee hurts, and I must walk home.\"", "walking stick"),
                Ask("\"I want to read about football.\"", "newspaper"), Ask("There's a hat on my desk. What do I ask?", "whose"),
                Ask("Grandpa is hugging his hat. What does he say?", "mine"), Ask("Now he's giving it to you. What does he say?", "yours"),
                Ask("It's paper, and it tells you the news.", "newspaper"), Ask("It's made of wood, and it has a bent neck.", "walking stick"),
                Ask("It's a little question word, and it begins with W.", "whose"), Ask("Not yours, but …", "mine"),
                Ask("Not mine, but …", "yours"), Ask("They live on a ring.", "keys"), Ask("Two round windows for your eyes.", "glasses"),
                Ask("It's full of money, and it lives in a pocket.", "wallet"),
            ],
        };
        // The day's ten lines come from the same array as the ten pages, so line and page keep
        // step. The owl's last line is an eleventh and has no page; it speaks of the cards once
        // they have lost their pictures.
        Tell(part, [.. day.Select(d => (d.Who, d.Line)), ("owl", "Oh, the cards have only words now! Can you still help?")]);
        // The x for guests who come to the counter alone. Where two figures, or a figure and a
        // thing, share it, they have their own x to the left and right.
        const float here = 60;
        // The name is the answer the guest is waiting for, and it must be one of the words in the
        // table. Position wouldn't do as a link, because the second round asks in another order
        // than the queue stands in.
        static Node Guest(string name, Node byDay, Node atNight) => Later(name, DayAndEvening.Of(byDay, atNight));
        // They come to the counter one after the other; when the lamps are lit, others come.
        Node[] queue =
        [
            Guest("wallet", Friend("mum", here, Pose.Shoulders, 1.15f, NearFeet).Feels(Feeling.Worried), Friend("🦘", here, size: 1.5f, y: NearFeet).Feels(Feeling.Worried)),
            Guest("keys", Friend("dad", here, Pose.Shrug, 1.1f, NearFeet), Friend("zarir", here, Pose.Shrug, 1.25f, NearFeet)),
            Guest("glasses", Friend("panda", here, Pose.Beg, 1.15f, NearFeet), Friend("mouse", here, Pose.Beg, 1.6f, NearFeet)),
            Guest("walking stick", Friend("grandpa", here, Pose.Ask, 1.2f, NearFeet), Friend(Dog, here, Pose.Beg, 1.3f, NearFeet)),
            Guest("newspaper", Friend("jun", here, Pose.Ask, 1.35f, NearFeet), Friend("pip", here, Pose.Beg, 1.5f, NearFeet)),
            Guest("whose", AsOne(Pic(Hat, -200, 0, 380), Friend("fox", 260, Pose.Think, 1.15f, NearFeet)), AsOne(Pic("👢", -200, -20, 330), Friend("rabbit", 260, Pose.Shrug, 1.2f, NearFeet))),
            Guest("mine", Friend("grandpa", here, Pose.Hold, 1.2f, NearFeet, Hat).Feels(Feeling.Happy), Friend("bear", here, Pose.Hug, 1.3f, NearFeet).With(Pic("🍯", 0, -40, 260))),
            Guest("yours", AsOne(Friend("grandpa", -150, Pose.Hold, 1.1f, NearFeet, Hat).FacingRight(), Friend("pip", 330, Pose.Beg, 1.25f, NearFeet)), AsOne(Friend("fox", -150, Pose.Hold, 1.15f, NearFeet, "🍰").FacingRight(), Friend("panda", 360, Pose.Beg, 1.15f, NearFeet))),
        ];
        // The order is from back to front: office, guests, cells, and the story's pages over them
        // all. The views of things back in use are added after that, so they lie in front of the
        // counter. They have the same eight names as the queue and the same pairs of day and
        // evening, so the kangaroo who asks for the wallet is also the one seen with it.
        var office = On(Place.Museum,
            Scene(part, DayAndEvening.Of(Office(Pose.Stand, Mood.Day), Office(Pose.Stand, Mood.Night)), AsOne([new WaitsAtTheDesk(), .. queue]),
                Later("Cells", PicturesThenWords.CellsOf(lost).With(new ThreeCells { Below = true })),
                Named("pages", Group("", 0, 0, World.Width, World.Height, day.Select(d => d.Page)))));
        // Whoever has it back is seen where it is needed.
        office.Add(UsedWhenFound.Of(
            ("wallet", DayAndEvening.Of(
                Close(Place.Bus, Friend("mum", -200, Pose.Hold, 1.3f, NearFeet, Wallet).Feels(Feeling.Happy), Pic("🎫", 420, 60, 420).Comes(.2f)),
                Close(Place.Desert, Mood.Evening, Friend("🦘", -60, Pose.Cheer, 1.9f, NearFeet), Pic(Wallet, -60, -130, 260), Friend("🦘", 560, size: .8f, y: NearFeet)))),
            ("keys", DayAndEvening.Of(
                Close(Place.Street, Mood.Evening, Near("open door", 300, -20, 960), Friend("jun", 330, Pose.Cheer, 1, NearFeet), Friend("dad", -420, Pose.Hold, 1.15f, NearFeet, Keys).Feels(Feeling.Happy)),
                Close(Place.Cave, Friend("zarir", -430, Pose.Cheer, 1.3f, NearFeet), Pic("open chest", 270, -140, 720), AsOne(SideBySide(4, 105).Select((x, i) => Pic("🪙", 270 + x, i % 2 * 30 - 20, 170))), Pic(Keys, 270, 190, 300).Wobbles(14, .2f)))),
            ("glasses", DayAndEvening.Of(
                Close(Place.Forest, Pic("🌳", 60, 100, 860), Friend("bear", 560, Pose.Wave, 1.25f, NearFeet), Wears(Friend("panda", -460, Pose.Laugh, 1.2f, NearFeet), "round glasses")),
                Close(Place.Kitchen, Mood.Night, Wears(Friend("mouse", -480, Pose.Cheer, 1.5f, NearFeet), "jam jar glasses", .8f), Pic("🧀", 260, -40, 560).Grows(1.4f, .1f, .8f)))),
            ("walking stick", DayAndEvening.Of(
                Close(Place.Hills, Mood.Evening, Friend("grandpa", -200, Pose.Hold, 1.35f, NearFeet, Stick).Feels(Feeling.Happy), Pic("🏡", 560, -60, 520)),
                Close(Place.Park, Mood.Night, Friend(Dog, 330, Pose.Run, 1.3f, NearFeet, Stick).FacingRight(), Friend("grandpa", -480, Pose.Run, 1.15f, NearFeet).FacingRight()))),
            ("newspaper", DayAndEvening.Of(
                Close(Place.Playground, Friend("jun", -300, Pose.Kick, 1.4f, NearFeet), Newspaper("GOAL!", "⚽", 420, 20, 520)),
                Close(Place.River, Mood.Evening, Friend("pip", 0, Pose.Cheer, 1.3f, -230).Floating(), Pic("paper boat", 0, -240, 860).Wobbles(4, .2f).Wobbles(4, 1.1f)))),
            ("whose", DayAndEvening.Of(
                Close(Place.Circus, Friend("fox", -520, Pose.Head, 1.25f, NearFeet).Feels(Feeling.Surprised), Friend("rabbit", 230, Pose.Wave, 1.15f, -200), Pic(Hat, 230, -150, 640).Floating()),
                Close(Place.Snow, Mood.Evening, Friend("owl", -200, Pose.Hold, 1.5f, NearFeet, "👢"), Says("Whose?", 360, 250, 520)))),
            ("mine", DayAndEvening.Of(
                Close(Place.Bedroom, Mood.Night, Friend("grandpa", 0, Pose.SleepInBed, 1.6f, NearFeet, wears: Hat)).Bare(Furnishing.Bed),
                Close(Place.Forest, Mood.Evening, Friend("bear", -60, Pose.Head, 1.45f, NearFeet).Feels(Feeling.Surprised), Pic("🍯", -60, -290, 300),
                    AsOne(SideBySide(4, 380).Select((x, i) => Pic("🐝", x, 900, 230).Moves(x, 150 + i % 2 * 130, .1f + i * .1f, .5f)))))),
            ("yours", DayAndEvening.Of(
                Close(Place.Garden, Friend("grandpa", -480, Pose.Laugh, 1.2f, NearFeet), Friend("pip", 230, Pose.Cheer, 1.5f, NearFeet), Pic(Hat, 230, 130, 560)),
                Close(Place.LivingRoom, Mood.Evening, Friend("panda", 330, Pose.Eat, 1.35f, NearFeet, "🍰").Feels(Feeling.Yummy), Friend("fox", -430, Pose.SitOnTheGround, 1.3f, NearFeet).Feels(Feeling.Hungry))))));
        return office;
    }

    // A word to drag. Whoever can't read it yet sees what it means.
    static Node PictureCard(string word, Sprite picture)
    {
        // The places of picture and word are fractions of this height, so they move along if it
        // changes; the text size of 46 and the width don't.
        const float high = 234;
        // The picture is shrunk to .86 and moved up by 234 * .13, about 30, which leaves a strip
        // for the word. It is found by the names "face" and "Image", so those must exist in what
        // DragCard makes.
        var card = DragCard(word, 300, high, picture);
        (card["face"]["Image"].Position, card["face"]["Image"].Zoom) = (new(0, high * .13f), .86f);
        // Lands about 84 below the middle, while the card ends at 117. The width of 290 keeps long
        // words such as "walking stick" inside the 300 of the card.
        card["face"].Add(Text(word, 46, 0, high * -.36f, 290, weight: 800));
        return card;
    }

    // The word is put under the picture, and the picture goes on.
    public Node V5()
    {
        (string Who, string Line, string Word, string Reply, string Wrong, Node Page, Node[] Then)[] asked =
        [
            ("pip", "This red shoe is on my foot. So it's …", "mine", "It's mine, and the other one is in the mud.", "Hey! It's on MY foot!",
                View(Place.Playground, 1.4f, 0, 40, Friend("pip", -260, Pose.Kick, 1.35f, -270).Dressed(shoes: "#E5484D")),
                [Oval(330, -240, 460, 130, "#9A6B43", "#7A5030"), Pic(Dyed("👟", "#E5484D"), 330, 330, 300).Moves(330, -130, .1f, .5f).Sounds("fx:splash", .5f)]),
            ("fox", "You have a cake, and I don't. The cake is …", "yours", "It's yours. Can I have a little, little bite?", "No! It's on your plate.",
                View(Place.Kitchen, 1.5f, 200, 40, Friend("fox", -590, Pose.Beg, 1.25f, -330).FacingRight().Feels(Feeling.Hungry), NearTable(-150, "#FFE9B8"), Oval(-400, -205, 340, 80, "#8CC6FF", "#4F9FE0"), Pic("🎂", 230, -60, 620)),
                [Pic("🍰", 200, 0, 260).Moves(-420, -100, .2f, .8f)]),
            ("panda", "There are paws in my bed! I ask, \"… paws are these?\"", "whose", "\"Whose paws are these?\" Oh! They're my own.", "I want to ask who!",
                View(Place.Bedroom, Mood.Night, 1.6f, 0, 40, Friend("panda", -330, Pose.Mouth, 1.4f, -420).Feels(Feeling.Scared), Duvet(0, -300, 1300, 420, Color.Blue), Pic("🐾", 280, 0, 330)),
                [Pic("❓", 280, 330, 230).Comes(.1f)]),
            ("owl", "I write the news. What do I sell in the morning?", "newspaper", "A newspaper for one dollar, and a wink for free!", "You can't read that.",
                View(Place.Street, 1.5f, -200, 40, Friend("owl", -420, Pose.Shout, 1.5f, -400), Friend("fox", 330, Pose.Run, 1.1f, -330)),
                [Newspaper("NEWS", "🐼", -75, -10, 300).Comes(.1f)]),
            ("bear", "I can't find my honey money! What have I lost?", "wallet", "My wallet! It's sticking to my tummy.", "My money isn't in there.",
                View(Place.Forest, 1.5f, 200, 40, Friend("bear", -300, Pose.Shoulders, 1.35f, -420).Feels(Feeling.Worried), Pic("🍯", 330, -60, 480).Floating()),
                [Pic(Wallet, -40, -60, 260).Comes(.1f)]),
            ("rabbit", "They sit on Grandpa's nose. What are they?", "glasses", "Glasses! Now he can see me.", "That can't sit on a nose.",
                View(Place.LivingRoom, 2.2f, 0, 40, Friend("grandpa", -150, Pose.Stand, 1.6f, -760)),
                [Wears(Friend("grandpa", -150, Pose.Stand, 1.6f, -760), "round glasses")]),
            ("snail", "I have only one foot. What can help me up the hill?", "walking stick", "A walking stick! But who can hold it?", "That can't help my foot.",
                View(Place.Mountains, 1.4f, 100, 40, Friend("snail", -300, size: 1.8f, y: -240).FacingRight()),
                [Pic(Stick, 260, -20, 560).Comes(.1f)]),
        ];
        // The order differs from that of the questions, so the cards don't give the answers away.
        // The number pairs at the end of this method are positions in this array, so a change here
        // means working them out again.
        string[] words = ["whose", "glasses", "wallet", "yours", "walking stick", "mine", "newspaper"];
        var part = new C6_L17_V5 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        // The answer joins word and speaker, as in "mine,pip", and the spot further down is made
        // from the same two. The seven speakers are all different, so a pair points to one spot.
        // The wrong reply is spoken in the speaker's angry voice, the right one in the happy
        // voice.
        part.problems = [.. asked.Select(a => new Question
        {
            _questionText = a.Line, _questionAudio = Spoken(a.Line, a.Who), _answer = $"{a.Word},{a.Who}", _wrongDescription = a.Wrong,
            _wrongAudio = Spoken(a.Wrong, $"{a.Who} angry"),
        })];
        // First throws if no name is equal, so a misspelled word stops the scene from being built
        // instead of giving a card without a picture.
        Sprite Look(string word) => lost.First(thing => thing.Name == word).Picture;
        // The identifier is the first half of an answer. These entries and the card nodes below
        // both follow the words, so index i means the same word in both.
        part.dragItems = [.. words.Select(w => new Card { _identifier = w, _sprite = Look(w) })];
        part.dragItemList = [.. words.Select(w => PictureCard(w, Look(w)))];
        // Three heights down the right side, over and over: card 0 gets 260, card 1 gets 10, card
        // 2 gets -240, and card 3 gets 260 again.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 755, 260 - i % 3 * 250))];
        // The middle of the spot. With a width of 1500 it reaches from -920 to 580, and a card of
        // 300 at x 755 starts at 605, just beside it.
        const float x = -170;
        // The group "then" sits at -x, -20 inside a spot at x, 20, which cancels out to 0, 0. So
        // its pictures use the page's coordinates: Grandpa with glasses stands exactly over
        // Grandpa without them. The word goes to 310 below the middle of the spot, near its lower
        // edge at 380.
        PlacesFor(part, [.. asked.Select(a => Spot(a.Who, a.Word, x, 20, 1500, 760, new(0, -310), [], Group("then", -x, -20, 0, 0, a.Then)))]);
        // Takes slotItemList[i] for question i, so PlacesFor has to run first and its spots must
        // keep the order of the questions. The slot comes after the page, which puts it in front
        // of the picture.
        part.correctData = [.. asked.Select((a, i) => new Data
        {
            txt = [a.Reply], sound = [Spoken(a.Reply, $"{a.Who} happy")],
            obj = Later(Group("page", 0, 0, World.Width, World.Height, a.Page, part.slotItemList[i])),
        })];
        // The words come last, so they lie over the pages. There is one pair for each question,
        // naming the two wrong cards beside the right one. The first answer is "mine", and "0,3"
        // adds "whose" and "yours", which makes the three cards asked for. A pair must not contain
        // the index of its own answer, or there would be one card too few.
        return On(Place.Playground,
            Scene(part, [.. part.correctData.Select(d => d.obj), Group("words", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3, "0,3", "0,5", "3,5", "1,4", "1,6", "2,4", "1,6"), .. homes])]));
    }
}
