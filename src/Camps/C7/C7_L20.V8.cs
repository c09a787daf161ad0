/*
 * Builds a card quiz of ten questions, each with a picture of the moment and another of what is
 * done about it. One table lists the deeds that become cards, a second lists the questions, and
 * both are turned into the lists of one C7_L20_V8 part. The part finds text, sound and picture by
 * the number of the question, so all lists must keep the order of the questions. While it runs, it
 * shows the picture with that number and, on a right answer, the node called "then" in it. The
 * same card nodes are shared by the part, by the piece that shows three at a time and by the
 * pictures.
 */
namespace Kestova.Camps;

// What must be done before something, or after it. Whoever is helped does it at once.
public sealed partial class C7_L20
{
    /// <summary>
    /// An Answer must be spelled exactly like a Name in deeds, because the card is found by that
    /// text. Now is a single node, since it is later replaced as a whole; several pieces are
    /// therefore joined with AsOne. Then may be a list, as it is joined further down.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] deeds =
        [
            ("wash hands", Hands), ("have a bath", PictureOf("have a bath")),
            ("wake up", PictureOf("wake up")), ("fall asleep", Doing("fox", Pose.SleepInBed)),
            ("get dressed", "👕"), ("brush teeth", "🪥"),
            ("put on boots", "rubber-boots"), ("say goodbye", "👋🏻"),
        ];
        (string Line, string Answer, string Right, string Wrong, Backdrop Place, Node Now, Node[] Then)[] asked =
        [
            ("What must he do before dinner?", "wash hands", "Yes, he washes his hands before dinner.", "First the soap, then the spaghetti!", new(Place.Kitchen),
                AsOne(Friend("bear", -480, Pose.Cheer, 1.15f), Spaghetti("🍝")),
                [Friend("bear", -560, Pose.Wash, 1.1f), Pic("🫧", -100, 230, 300).Comes(.2f), Spaghetti("🍝")]),
            ("It's seven. What must she do first?", "wake up", "Right, she's waking up before the sun.", "Rrring! She must wake up.", new(Place.Bedroom, Mood.Evening),
                AsOne(Friend("pip", -400, Pose.SleepInBed, 1.3f), Clock(7, 0, 280, 130, 420)),
                [Friend("pip", -400, Pose.WakeUp, 1.4f), Clock(7, 0, 280, 130, 420).Wobbles(12, .1f).Wobbles(12, .7f)]),
            ("What does he do after the football match?", "have a bath", "Yes, and now the water is brown.", "Football makes you hot. He needs a bath.", new(Place.Park),
                AsOne(Friend("fox", -400, Pose.Cheer, 1.25f), Pic("🥅", 200, -60, 620), Pic("⚽", 160, -260, 260)),
                [Pic("🥅", 300, 0, 560), Bath(-260, -190, 1000, Friend("fox", -330, Pose.Sing, 1.05f, -290), Pic("⚽", 0, -30, 240).Wobbles(9, .2f))]),
            ("What does he do after the first page?", "fall asleep", "Yes. Good night, Panda!", "He never sees page two. He falls asleep.", new(Place.Bedroom),
                Friend("panda", -200, Pose.Read, 1.2f),
                [Friend("panda", -300, Pose.SleepInBed, 1.25f), Pic("📖", 330, -250, 260)]),
            ("Nobody goes to school in pyjamas! What must she do first?", "get dressed", "Right! It's too cold for pyjamas.", "Not in pyjamas, Mouse! She must get dressed.", new(Place.SchoolYard, Mood.Snow),
                AsOne(Friend("mouse", -260, Pose.Shoulders, 1.7f).Wears(Clothes.Pyjamas).Trembles()),
                [Friend("mouse", -400, Pose.Cheer, 1.6f).PutsOn("🧥", "🧣"), Pic("⛄", 230, -120, 420)]),
            ("His teeth are brown! What must he do after the chocolate?", "brush teeth", "Yes, and now they shine.", "Chocolate sticks. He must brush his teeth.", new(Place.Party),
                AsOne(Friend("zarir", -400, Pose.Stand, 1.4f, -330).OnFace(Pic("mud on a nose", 0, 0, 0), .34f, .36f), Table(230, -330, 480, 260), Pic("🍫", 230, 70, 400)),
                [Friend("zarir", -330, Pose.BrushTeeth, 1.4f, -330), Table(230, -330, 480, 260), Pic("toothpaste", 230, 50, 330), Pic("✨", 40, 260, 230).Comes(.3f)]),
            ("What must she do before she jumps into a puddle?", "put on boots", "Splash! Dry feet and a happy rabbit.", "Not in her socks! She must put on her boots.", new(Place.Park),
                Friend("rabbit", -260, Pose.Think, 1.2f).FacingRight(),
                [Water(-60), Friend("rabbit", -60, Pose.Jump, 1.05f, -300).Wears(Clothes.Boots).Dressed(shoes: "#FFC93C"), Pic("💦", -430, 0, 300).Comes(.2f), Pic("💦", 310, 0, 300).Mirrored().Comes(.3f)]),
            ("What does she do before she leaves?", "say goodbye", "Bye-bye, Grandma!", "She can't just go. She must say goodbye.", new(Place.LivingRoom),
                AsOne(Friend("mei", 60, Pose.OpenADoor, 1.1f).FacingRight(), Friend("grandma", -560, Pose.Stand, 1.05f)),
                [Together("mei", Pose.Hug, "grandma", -260, 1.15f), Pic("❤️", 160, 230, 230).Comes(.3f)]),
            ("He's playing with the kitten. What must he do before he eats?", "wash hands", "Of course. Kittens are sweet, but not clean.", "First the kitten, then the soap. He must wash his hands.", new(Place.Kitchen),
                AsOne(Friend("jun", -600, Pose.Cheer, 1.15f), Friend("🐈", -170, Pose.Cheer, 1.15f), Spaghetti("🍲")),
                [Friend("jun", -600, Pose.Wash, 1.15f), Friend("🐈", -20, Pose.Wave, .6f), Spaghetti("🍲")]),
            ("What does she do after a long, long day?", "fall asleep", "Yes. Two steps are a lot for a snail.", "She's so tired! She's falling asleep.", new(Place.Meadow, Mood.Night),
                Friend("snail", -300, size: 1.8f),
                [Pic("pillow", -200, -230, 760), Friend("snail", -200, size: 1.5f, y: -230).Feels(Feeling.Asleep), Pic("💤", 200, 260, 230).Comes(.2f)]),
        ];
        // The cards share three places at x 795: i % 3 gives y 270, 14 or -242, so cards 0, 3 and
        // 6 lie on one another until only three are shown. Each text in now belongs to one
        // question and holds three positions in deeds, counted from 0, the answer's among them.
        // For the first question "5,3,0" means brush teeth, fall asleep and the right one, wash
        // hands. A new question needs its own entry there, and a new order of deeds changes them
        // all.
        var part = new C7_L20_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            data = [.. asked.Select(a => new C7_L20_V8_Data
            {
                rightStr = a.Right,
                rightClip = Spoken(a.Right),
                wrongStr = a.Wrong,
                wrongClip = Spoken(a.Wrong),
            })],
            cards = [.. deeds.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })],
            cardTransList = [.. deeds.Select((d, i) => CardNode(d.Name, 290, 248, 795, 270 - i % 3 * 256))],
        };
        // The others come before it, or after it.
        var few = AsOne(new AFewAtATime
        {
            things = part.cardTransList,
            places = [.. Enumerable.Range(0, 3).Select(i => new Vector2(795, 270 - i * 256))],
            now = ["5,3,0", "4,2,3", "6,1,2", "3,5,2", "6,3,4", "5,6,0", "7,6,1", "7,3,1", "5,3,0", "2,3,4"],
        });
        // The answers lie at the right edge.
        var photos = AllOver([.. asked.Select(a => View(a.Place, 1.2f, 150, 40, a.Now, Later("then", AsOne([new Instead { of = a.Now }, new GivesWay { answers = part.cardTransList }, AsOne(a.Then).Sized(1.15f).At(150, 52)]))))]);
        // The part wants a node with exactly one child for each question, so it gets the inner
        // "photos" and not what AllOver returns. Until this is set, Lacks reports a missing
        // picture. The name "then" in the views must stay, as ClickedRight looks for it; with
        // another name the answer would be told but nothing would happen in the picture.
        part.img = photos["photos"];
        // The photos go in first and the cards last, so that the cards lie on top and can be
        // tapped.
        var scene = On(Place.Bathroom, Scene(part, [photos, few, .. part.cardTransList]));

        // At last he says it at the right hour.
        return WithCounter(scene, part, View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.3f, 0, 60,
                Near("wooden bed", 0, -150, 1800), AsOne(new[] { "pip", "fox", "panda", "bear" }.Select((who, i) => Friend(who, -500 + i * 340, Pose.Stand, 1.1f, -330, wears: who == "fox" ? "🎩" : "nightcap").Wears(Clothes.Pyjamas).Feels(who == "fox" ? Feeling.Happy : Feeling.Asleep))),
                Duvet(30, -230, 1500, 330, Color.Blue)))
            .Ends("fox", "Good night, everybody! This time I'm right.");
    }

    /// <summary>
    /// The smaller, paler oval comes second and lies 60 to the left and 10 higher, so it looks like
    /// light on the puddle. Both follow x. The rabbit is listed after the water to be seen in front
    /// of it.
    /// </summary>
    static Node Water(float x) => AsOne(Scenic.Oval(x, -330, 760, 190, "#BFEBFF", "#4FA8DE"), Scenic.Oval(x - 60, -320, 420, 90, "#DDF5FF", "#8CCBEF"));

    /// <summary>
    /// Used for the soup as well as for the spaghetti. It is called anew for Now and for Then, with
    /// fixed places, so table and meal stay where they are when one picture replaces the other.
    /// </summary>
    static Node Spaghetti(Sprite meal) => AsOne(Table(230, Ground, 480, 230), Pic(meal, 230, 10, 300));
}
