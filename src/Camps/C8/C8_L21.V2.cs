/*
 * Builds a game in which a picture lacks something and the player brings a card to the gap. V2
 * lists fourteen rounds, made by AtTheTable, InTheTown, AtTheCamp and AtHome, and all four hand
 * their pictures to Round, which ties together the gap, the answer, the reply and the picture that
 * follows. LookFirst.ThenBring turns the list into a scene, and only then can LayOut move the
 * cards. The word for the deed, such as "cooking", is the key throughout: it names the card, picks
 * the side in Side and turns up again among the wrong answers of other rounds.
 */
namespace Kestova.Camps;

// Who was doing what when the lights went out: Owl's way through the dark house, the town, the camp site and home again.
public sealed partial class C8_L21
{
    /// <summary>Feet stand behind the cards, and somebody speaks at the right.</summary>
    const float Behind = -175;

    /// <summary>
    /// Only the size depends on who it is, so small and tall friends fit the same row behind the
    /// cards: Mouse is drawn at 1.5, Dad at .84, and a name that isn't listed gets 1.08. The feet
    /// are at Behind for them all.
    /// </summary>
    static Node Someone(string who, Pose pose, string? holds = null, float x = 0) => Friend(who, x, pose, who switch
    {
        "mouse" or "snail" => 1.5f,
        "pip" => 1.3f,
        "dad" => .84f,
        "mum" or "grandpa" or "grandma" => .92f,
        _ => 1.08f,
    }, Behind, holds);

    // What light throws onto the cloth of a tent.
    static readonly Color Dusk = "#53375C";

    /// <summary>
    /// The order of the rounds counts, because LayOut knows the setting only by the index: 0 to 2
    /// are at the table, 3 to 6 in the town, 7 to 10 at the camp and 11 to 13 at home. A round put
    /// in or taken out moves these borders, and the numbers in LayOut must move along.
    /// </summary>
    public Node V2()
    {
        // At home they have dropped things, in the town the torch finds them, and at the camp site they are shadows. Then the lights are on again.
        Lacking[] way =
        [
            AtTheTable("reading", Place.Bedroom, "mei", "Mei was reading. What did she drop?", "brushing, cooking", "I was reading the last page!", "#F5A9C4",
                View(Place.Bedroom, Mood.Evening, 1.5f, Friend("mei", -260, Pose.Read, 1.65f, -460), Friend("mouse", 480, Pose.SitOnTheGround, 1.6f, -420).Feels(Feeling.Surprised))),
            AtTheTable("brushing", Place.Bathroom, "rabbit", "Rabbit was brushing her teeth. What did she drop?", "looking, knitting", "I was brushing my two teeth.", "#9AD8F0",
                View(Place.Bathroom, Mood.Evening, 1.5f, Friend("rabbit", 0, Pose.BrushTeeth, 1.3f, -430), Pic("🫧", -560, 130, 480), Pic("🫧", 580, 200, 520).Comes(.3f))),
            AtTheTable("cooking", Place.Kitchen, "dad", "Dad was cooking. What did he drop?", "looking, brushing", "I was cooking. Where did it land?", "#F7C873",
                View(Place.Kitchen, Mood.Evening, 1.5f, Friend("dad", 0, Pose.Hold, 1.08f, -440, "frying-pan").Feels(Feeling.Surprised).OnFace(Pic("pancake", 0, 0, 0), -.55f, .8f))),

            InTheTown("dancing", Place.Street, "Who was dancing on his head?", ("panda", "I was dancing. The street was my disco!"), 1,
                [Lit("owl", Pose.Read), Pic(Doing("panda", Pose.Cheer), 0, -100, 640).Turned(180), Lit("bear", Pose.Eat, "🍎")],
                DarkStreet(Torchlight(-520, -60, 560), Torchlight(520, -60, -560),
                    Friend("owl", -700, Pose.Hold, 1.2f, -395, "🔦").FacingRight(), Friend("bear", 700, Pose.Hold, 1.1f, -395, "🔦"),
                    Pic(Doing("panda", Pose.Cheer), 0, 20, 900).Turned(180).Wobbles(12, .2f, .5f), Pic("🎵", -340, 330, 230).Comes(.2f), Pic("🎶", 350, 330, 250).Comes(.5f))),
            InTheTown("phoning", Place.Park, "Who was phoning Grandma?", ("mum", "I was phoning Grandma. It was dark there, too!"), 2,
                [Lit("fox", Pose.Juggle), Lit("zarir", Pose.PlayTheGuitar), Lit("mum", Pose.Phone)],
                View(Place.Park, Mood.Night, 1.5f, Flat("dark", 0, 0, 1960, 1120, "#0A0F2C90", 0), Friend("mum", -400, Pose.Phone, 1.45f, -480), Photo(Dark(0, 0, 1000, Friend("grandma", 0, Pose.Phone, 1.35f, -420)), 470, 60, 680, 720))),
            InTheTown("listening", Place.Garden, "Who was listening to the frogs?", ("grandpa", "I was listening. They only know one song."), 0,
                [AsOne(Lit("grandpa", Pose.Listen), Oval(-330, -405, 330, 90, "#5FB4E8", "#3C86C4"), Friend("🐾🐸", -400, Pose.Sit, .5f, -400), Friend("🐾🐸", -265, Pose.Sit, .42f, -415)), Lit("rabbit", Pose.Water), Lit("jun", Pose.Dig)],
                View(Place.Garden, Mood.Evening, 1.5f, Friend("grandpa", -430, Pose.Listen, 1.5f, -480).FacingRight(), Friend("🐸", 230, Pose.Sing, 1.3f, -420), Friend("🐸", 640, Pose.Sing, 1, -400))),
            InTheTown("singing", Place.Theatre, "Who was singing?", ("pip", "I was singing too high. Oh! The lamp!"), 1,
                [Lit("mei", Pose.PlayTheViolin), Lit("pip", Pose.Sing), Lit("fox", Pose.Drum)],
                View(Place.Theatre, Mood.Evening, 1.5f, Friend("pip", -220, Pose.Sing, 2, -500), Pic("💡", 520, 180, 480).Wobbles(14, .1f).Leaves(2.4f), Pic("💥", 520, 180, 620).Comes(2.4f))),

            AtTheCamp("eating", "#FFD071", "Yum, yum! What was Mouse doing?", Shade("mouse"), ("mouse", "I was eating my pillow. It was cheese."), "playing, building",
                Friend("mouse", -330, Pose.Eat, 2, -470, "🧀"), Pic("🧀", 430, -130, 760)),
            AtTheCamp("playing", "#8FD6F5", "Toot, toot! What was Zarir doing?", Shade("zarir"), ("zarir", "I was playing a song for Bear."), "painting, eating",
                Friend("zarir", 430, Pose.PlayTheTrumpet, 1.55f, -450), Friend("bear", -430, Pose.Ears, 1.5f, -450)),
            AtTheCamp("painting", "#F9B0A0", "A bit of green, a bit of brown! What was Fox doing?", Shade("fox"), ("fox", "I was painting a tree. Oh, it's Panda!"), "eating, building",
                Friend("fox", 350, Pose.Hold, 1.5f, -450, "🖌️").Feels(Feeling.Surprised), Friend("panda", -380, Pose.Stand, 1.35f, -450, wears: "bush").Dressed("#A56B3D", "#A56B3D", shoes: "#A56B3D"), Splash(-560, "#57C568"), Splash(-170, "#A56B3D")),
            AtTheCamp("building", "#C3E88D", "Block on block on block! What was Jun doing?", Shade("jun"), ("jun", "I was building a tower. Crash!"), "playing, painting",
                Friend("jun", -420, Pose.Head, 1.5f, -450).Feels(Feeling.Surprised), Tumbling(380)),

            AtHome("looking", Place.Kitchen, "Bear was looking for cake. Can you see it?", ("bear", "I was looking for cake. Here it is!"), "honey, chocolate",
                AsOne(Friend("bear", -420, Pose.Beg, 1.4f, -420).Feels(Feeling.Hungry)),
                Friend("bear", -260, Pose.Eat, 1.7f, -480, "🍰"), Friend("mouse", 480, Pose.Eat, 1.7f, -440, "🍰")),
            AtHome("knitting", Place.LivingRoom, "Grandma was knitting something pink. What does she need?", ("grandma", "I was knitting. The third arm is for Fox's tail!"), "blue, green",
                AsOne(Friend("grandma", -420, Pose.Shrug, 1.3f, -420)),
                Friend("grandma", -480, Pose.Hold, 1.35f, -450, Dyed("🧶", "#FF7FB5")), Friend("fox", 380, Pose.Cheer, 1.55f, -450).Dressed("#FF7FB5"),
                Scenic.Stroke("M 0 0 C 60 10 130 0 165 -50 C 180 -75 185 -90 183 -105", 112, "#F58CBB", "#DD6BA0").At(535, -228), Box(712, -112, 132, 44, 20, "#FFFFFF", "#F3DCE8")),
            AtHome("climbing", Place.Room, "Snail was climbing up to her bed. Where is it?", ("snail", "I was climbing up to bed. Good night!"), "chair, couch",
                AsOne(Plank(200, 84, 460, 44), Plank(400, -170, 44, 500), Pic("stairs", -420, -20, 900), Friend("snail", -118, Pose.Stand, 1, 102).Feels(Feeling.Tired)),
                Pic("scenery/wooden bed", 0, -190, 1500), Friend("snail", -170, Pose.Sleep, 1.5f, -275).Floating(), Duvet(330, -215, 560, 170, Color.Blue), Pic("💤", 480, 280, 260).Comes(.3f)),
        ];
        // Each deed and each wrong answer named in the rounds needs an entry with the same
        // spelling here. "honey", "chocolate", "blue", "green", "chair" and "couch" have no round
        // of their own and serve only as wrong answers. The four deeds of the camp are cards with
        // words, as their gap is in a sentence, and get their pictures from WithPictures.
        var scene = LookFirst.ThenBring(new Collider_Drag6(), Place.Room,
            [
                ("owl", "The lights went out at eight. What were you all doing?",
                    Dark(-300, -60, 1000, Friend("owl", -330, Pose.Hold, 1.8f, -500, "🔦").FacingRight(), Eyes(330, 150, 90), Eyes(610, -80, 120), Eyes(800, 210, 70))),
            ],
            [
                ("reading", "📕"), ("brushing", "🪥"), ("cooking", "frying-pan"),
                ("dancing", "🔦"), ("phoning", "🔦"), ("listening", "🔦"), ("singing", "🔦"),
                .. LackingSentences.Words("eating", "playing", "painting", "building"),
                ("looking", "🍰"), ("honey", "🍯"), ("chocolate", "🍫"),
                ("knitting", Dyed("🧶", "#FF7FB5")), ("blue", Dyed("🧶", "#4FA8F0")), ("green", Dyed("🧶", "#57C568")),
                ("climbing", "🛏️"), ("chair", "🪑"), ("couch", "🛋️"),
            ],
            way).WithPictures([("eating", "🧀"), ("playing", "🎺"), ("painting", "🖌️"), ("building", "🧱")], .85f);
        // The pictures in the scene are counted from 1 and the rounds from 0, so round 0 belongs
        // to "picture 1". The first answer's card is the deed, which is what Side wants.
        for (var i = 0; i < way.Length; i++) LayOut(scene[$"picture {i + 1}"]["cards"], i, Side(way[i].Answers[0].Card));
        return scene;

        // Some of them are seen from the other side.
        static int Side(string doing) => doing is "brushing" or "phoning" or "singing" or "playing" or "building" ? -1 : 1;

        // Things lie on the table, the torch is near, words are beside the tent, and the last things stand on a shelf.
        static void LayOut(Node cards, int round, int side)
        {
            // With side 1, three cards on the table land at x 40, 390 and 740, away from the
            // friend at -520; with side -1 they land at -740, -390 and -40. In the town the place
            // doesn't depend on i, as those rounds have no wrong answers and so need room for one
            // torch only, which is mirrored to shine inwards. At the camp the words stand below
            // each other at 72, -106 and -284.
            foreach (var (i, home) in cards.Children.Index())
                (home.Position, home.Scale) = ((Vector2, Vector2))(round switch
                {
                    < 3 => (new Vector2(side * 390 + (i - 1) * 350, -125), new Vector2(1.4f)),
                    < 7 => (new(side * 790, -190), new(side * -1.15f, 1.15f)),
                    < 11 => (new(side * 600, 72 - i * 178), new(1.32f)),
                    _ => (new(690, 300 - i * 265), new(1.15f)),
                });
            // The boards lie 140 below the middle of their cards: 160, -105 and -370 under 300, 35
            // and -230. They are added after the loop, which would otherwise place and scale them
            // like a card.
            if (round >= 11) cards.Add(AsOne(Enumerable.Range(0, 3).Select(i => Plank(690, 160 - i * 265, 440, 36))), 0);
        }

        // The goal sits at x, y, so what is shown inside it is moved back by -x, -y to fill the
        // whole picture again: a goal at (-520, -120) holds a group at (520, 120). Both Instead
        // pieces must get the very nodes that make up the round, look and gap, and not new ones
        // that look the same. An empty text for others is handled apart, because Split would make
        // one empty word of it; otherwise the words must be parted by a comma and a space.
        static Lacking Round(string doing, string asked, (string, string) reply, string others, Node look, float x, float y, float width, float height, Node gap, Node then) => new(look, gap)
        {
            Asks = ("owl", asked),
            Answers = [new(doing, LookFirst.Goal(doing, x, y, width, height, AsOne(), Group("", -x, -y, World.Width, World.Height, new Instead { of = look }, new Instead { of = gap }, then)), reply)],
            Others = others == "" ? [] : others.Split(", "),
        };

        static Lacking AtTheTable(string doing, Place place, string who, string asked, string others, string reply, Color cloth, Node then)
        {
            // The friend stands across from the cards: "reading" has side 1 and puts Mei at -520,
            // "brushing" has side -1 and puts Rabbit at 520. The gap and the goal use the same x,
            // and so stay with the friend.
            var x = Side(doing) * -520;
            return Round(doing, asked, (who, reply), others,
                AsOne(Landscape(new(place, Mood.Evening), 1.6f, 0, 60), BlackWindow(place, 0, 60, 1.6f), Candlelight(x * .6f, 60, 1300), Friend(who, x, Pose.Shrug, who switch { "dad" => 1.45f, "rabbit" => 1.4f, _ => 1.6f }, -450).Feels(Feeling.Surprised), TableEdge(-280, cloth)),
                x, -120, 440, 440, LookFirst.Light(250).At(x, -120), then);
        }

        // Three in the dark, and one torch.
        static Lacking InTheTown(string doing, Place place, string asked, (string, string) reply, int who, Node[] friends, Node then)
        {
            // The three move 170 away from the side where the torch is, to leave room for it.
            // Grandpa's picture has a pond and frogs on his left, so "listening" moves them only
            // 70.
            float[] at = [.. SideBySide(3, 430).Select(x => x - Side(doing) * (doing == "listening" ? 70 : 170))];
            // The dark sheet comes after the street or landscape and before the torchlight and the
            // friends, so it dims the place but not them. The index who must point at the friend
            // who replies, since the goal is laid over at[who]: for "phoning" that is 2, Mum.
            return Round(doing, asked, reply, "",
                AsOne([place == Place.Street ? DarkStreet() : Landscape(new(place, Mood.Night), 1.25f, 0, 60), Flat("dark", 0, 0, 1960, 1120, "#0A0F2CB0", 0), Torchlight(Side(doing) * 730, -130, Side(doing) * -1650), .. friends.Zip(at, (friend, x) => Group("", x, 0, 0, 0, friend))]),
                at[who], -40, 440, 740, AsOne(), then);
        }

        static Node Lit(string who, Pose pose, string? holds = null) => Friend(who, 0, pose, who switch { "pip" => 1.4f, "mum" or "grandpa" => 1.05f, _ => 1.15f }, -420, holds);

        // Whoever is in the tent is seen as a shadow.
        static Lacking AtTheCamp(string doing, Color cloth, string asked, Node shadow, (string, string) reply, string others, params Node[] then)
        {
            const float y = 300;
            var side = Side(doing);
            var x = side * 560 + 140;
            var bubble = Says("", side * 560, y, 740);
            // Only the bubble is mirrored, to turn it towards the tent on the other side. The
            // words are added as a piece of their own, or they would be in mirror writing.
            bubble.Scale = new(side, 1);
            return Round(doing, asked, reply, others,
                AsOne(Landscape(new(Place.CampSite, Mood.Night), 1.25f, 0, 60), Tent(side * -330, 1, cloth), Group("shadow", side * -330, 0, 0, 0, shadow)),
                x, y, 400, 140, AsOne(bubble, Text("I was", 84, x - 360, y, 240, weight: 800), Gap("gap", 400, 140).At(x, y)),
                View(Place.CampSite, Mood.Evening, 1.5f, 0, 60, [Tent(0, 1.5f, cloth), Pic("soft light", 20, 360, 900), Pic("🏮", 20, 430, 200), .. then]));
        }

        // The pose is Stand for everybody, so the shadow shows who is in the tent but not what
        // they are doing.
        static Node Shade(string who) => Pic(Silhouette(Doing(who, Pose.Stand), Dusk), 0, -60, 740);

        // The cloth is drawn upwards from 0 and moved to -420 only after it is sized, so a tent of
        // 1.5 stands on the same ground as a tent of 1.
        static Node Tent(float x, float size, Color cloth) => AsOne(
            Pic("soft light", 0, 300, 1700),
            Cut("M -580 0 C -570 -520 -330 -860 0 -880 C 330 -860 570 -520 580 0 Z", 40, cloth.Lighter(.4f), cloth),
            Scenic.Stroke("M -40 -870 C -260 -700 -330 -330 -340 -10 M 40 -870 C 260 -700 330 -330 340 -10", 10, cloth.Darker(.14f))).Sized(size).At(x, -420);

        static Lacking AtHome(string doing, Place place, string asked, (string, string) reply, string others, Node look, params Node[] then)
        {
            // Snail needs it upstairs.
            var (x, y) = doing == "climbing" ? (170, 230) : (-420, -120);
            // The room's own shelf is left out because LayOut puts up three boards for the cards
            // at the right.
            return Round(doing, asked, reply, others,
                AsOne(Landscape(new(place, Mood.Evening) { Without = Furnishing.Shelf }, 1.2f, 0, 60), look),
                x, y, 400, 400, LookFirst.Light(250).At(x, y), View(place, Mood.Evening, 1.5f, then));
        }

        // Five blocks start as a tower, 165 apart and 160 high, and end side by side on the floor,
        // 190 apart. For x 380 they go from one column to 50, 240, 430, 620 and 810, turned by -80
        // to 80 degrees, and each has a slightly later time than the one below it.
        static Node Tumbling(float x) => AsOne(new[] { "#F2647A", "#FFC93C", "#57B8E8", "#57C568", "#A183E0" }.Select((color, i) =>
            Box(x, -330 + i * 165, 230, 160, 24, color, ((Color)color).Darker(.15f)).Moves(x - 330 + i * 190, -330 + i % 2 * 20, .2f + i * .05f, .5f).Turns(i * 40 - 80, .2f, .5f)));
    }
}
