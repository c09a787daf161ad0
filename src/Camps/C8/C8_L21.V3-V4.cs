/*
 * Builds two scenes about the dark evening. V3 asks twice about each of five friends, first who it
 * is and then what they were doing, and takes its questions, cards, rooms and pictures from one
 * table, so that their orders agree. V4 joins a tale of six pages to a quiz in which five photos
 * change into another picture when their riddle is solved. The helpers below V4 draw what its
 * pages and photos have in common, such as the stars, the neighbour with her soup and the dog on
 * the wall.
 */
namespace Kestova.Camps;

// What the dark has done at home, and what the street did without a lamp.
public sealed partial class C8_L21
{
    /// <summary>
    /// A row holds all there is to know about a friend, and Who and Does are also the names of the
    /// two cards. Both must therefore differ from row to row. Clue has to show what Asked speaks
    /// of.
    /// </summary>
    public Node V3()
    {
        (string Who, string Does, string Asked, string Then, string Reply, Place Place, Node Seen)[] five =
        [
            ("dad", "cooking", "Who has a pancake on his head?", "What was he doing?", "I was cooking. Mouse, that's my head!", Place.Kitchen,
                View(Place.Kitchen, Mood.Evening, 1.3f,
                    Friend("dad", 0, Pose.SitOnTheGround, 1.02f, -395).Feels(Feeling.Surprised), Pic("pancake", 10, 225, 380), Friend("mouse", 10, Pose.Eat, .66f, 215, "🥞"), Pic("frying-pan", 500, -330, 330))),
            ("owl", "reading", "Who has a book in her hands?", "What was she doing?", "I was reading. My eyes are lamps!", Place.Library,
                View(Place.Library, Mood.Night, 1.5f, 0, 60,
                    Flat("dark", 0, 0, 1960, 1120, "#0B0F24D8", 0), Friend("owl", 0, Pose.Read, 1.65f, -400), AsOne(new[] { -125f, 80 }.Select(x => AsOne(Stretched("light from above", x, 40, 360, 480).Lit("#FFE98F"), Glow(x, 270, 260)))))),
            ("rabbit", "brushing her teeth", "Who has white foam on her mouth?", "What was she doing?", "I was brushing my teeth. Oh! That's my ear!", Place.Bathroom,
                View(Place.Bathroom, Mood.Evening, 1.3f, Friend("rabbit", 0, Pose.PointUp, 1.25f, -395, "🪥").Feels(Feeling.Surprised), Pic("☁️", -66, 350, 270), Pic("🫧", 420, 200, 330).Comes(.3f))),
            ("jun", "sleeping", "Who has his pyjamas on?", "What was he doing?", "I was sleeping. Bear, that's my bed!", Place.Bedroom,
                View(Place.Bedroom, Mood.Evening, 1.3f, Friend("bear", 260, Pose.SleepInBed, 1.25f, -395), Friend("jun", -560, Pose.Shrug, 1.3f, -395).Wears(Clothes.Pyjamas).FacingRight()).Bare(Furnishing.Bed)),
            ("pip", "drinking", "Who has a brown spot on her tummy?", "What was she doing?", "I was drinking. My dress was drinking, too!", Place.LivingRoom,
                View(Place.LivingRoom, Mood.Evening, 1.3f, Oval(330, -385, 560, 100, "#7A4A30", "#5E3622"), Friend("pip", -60, Pose.Shrug, 1.75f, -395).Feels(Feeling.Surprised),
                    Oval(-55, -140, 250, 170, "#8A5638"), Oval(50, -225, 80, 60, "#8A5638"), Pic("☕", 330, -300, 260).Turned(-70))),
        ];
        // Each row gives two questions in a row, so the even ones, counted from 0, ask for a
        // friend and the odd ones for a deed: Dad has 0 and 1, Owl 2 and 3, Rabbit 4 and 5. The
        // lists of rooms and of pictures below keep the same beat.
        var part = new C8_L21_V3 { problems = [.. five.SelectMany(f => new[] { Ask(f.Asked, f.Who), Ask(f.Then, f.Does) })] };
        // Five friends first and then five deeds, the same order as in cardTransList below; change
        // one and the other must follow. Only a deed speaks a reply, in the voice of its friend.
        part.cards =
        [
            .. five.Select(f => new Card { _identifier = f.Who }),
            .. five.Select(f => new Card { _identifier = f.Does, _audio = Spoken(f.Reply, f.Who) }),
        ];
        Node[] who = [.. five.Select(f => CardOf(f.Who, 420, 860, Clue(f.Who)))];
        // Only words: who wears the answer would point at its picture.
        Node[] does = [.. five.Select(f => CardOf(f.Does, 430, 560, Pill("light", 0, 0, 430, 430, "#FFE7A0"), Panel("word", 0, 0, 436, 190, "#FFFDF5", Text(f.Does, 66, 0, 0, 420, 170, weight: 800))))];
        // The reply is also written, under the card's "right" mark, so that it comes into view
        // together with the mark. Zip pairs by position, which works because does was made from
        // five in the same order.
        foreach (var (card, (_, _, _, _, reply, _, _)) in does.Zip(five)) card["right"].Add(new WrittenWhenSeen { Line = reply });
        part.cardTransList = [.. who, .. does];
        // There are eleven backgrounds for ten questions, the last being the party around the
        // candles. HappensNow gets ten pictures, an empty one for each question about a friend, so
        // that the picture of the deed comes only with the second answer. Teeth is the first label
        // on does[2], the card "brushing her teeth"; if Rabbit's row moves, this index must move
        // too, and First fails if the card has no label.
        return On(Place.Kitchen, Scene(part,
        [
            // They go from room to room, and look what is left there.
            WithEachQuestion(five.SelectMany((f, i) => new[] { InTheRoom(f.Place, i % 2 * 600 - 300), AsOne(InTheRoom(f.Place, -435), Text(f.Then, 92, 265, 400, 1200, weight: 800, color: Color.White)) })
                // At last all sit around the candle.
                .Append(View(Place.LivingRoom, Mood.Evening, 1.3f, [.. five.Select((f, i) => Friend(f.Who, i * 370 - 740, Pose.Laugh, f.Who is "pip" or "owl" ? 1.15f : f.Who == "dad" ? .8f : .95f, -395)), Pic("🕯️", -185, -320, 220), Pic("🕯️", 185, -320, 220)]))),
            .. part.cardTransList,
            AsOne(new FriendsThenDeeds { Friends = who, Deeds = does, Teeth = does[2].AllBelow<Label>().First() }),
            HappensNow(does, five.SelectMany(f => new[] { AsOne(), f.Seen })),
            // The page that has come with the answer stays, and so does its line.
            .. new[] { "highlight", "des" }.Select(name => Group(name, 0, 0, 0, 0, five.Select(_ => Later(AsOne())))),
        ])).In(Mood.Night);

        // The candle and its light share one x, so moving the candle takes the light along.
        static Node InTheRoom(Place place, float candle) => AsOne(Landscape(new(place, Mood.Evening), 1.3f, 0, 40), BlackWindow(place), Candlelight(candle, 0, 950), Pic("🕯️", candle, -290, 230));

        // The name must be the card's _identifier. The look is in a group of its own, "face",
        // apart from the marks for right and wrong, which come before and after it.
        static Node CardOf(string name, float width, float height, params IEnumerable<IPiece?> look) => Group(name, 0, 0, width, height,
            new Shape { Color = Color.Clear },
            RightMark(width, height), Group("face", 0, 0, width, height, look), WrongSign(150));

        // What each was doing has left something behind.
        static Node Clue(string who)
        {
            // Owl needs no case in the second switch, since the pose Read already gives her the
            // book that is asked about. A friend without a case there just stands without a clue.
            var friend = Friend(who, 0, who switch { "owl" => Pose.Read, _ => Pose.Stand }, who switch { "dad" => .85f, "pip" => 1.4f, "rabbit" => 1.1f, _ => 1.2f }, -420);
            return who switch
            {
                "dad" => friend.OnFace(Pic("pancake", 0, 0, 0), -.6f, .62f),
                "jun" => friend.Wears(Clothes.Pyjamas),
                "rabbit" => friend.OnFace(Pic("☁️", 0, 0, 0), .26f, .5f),
                "pip" => AsOne(friend, Pill("cocoa", 5, -210, 150, 110, "#A06A45"), Pic("☕", 165, -370, 160).Turned(-70)),
                _ => friend,
            };
        }
    }

    /// <summary>
    /// The dark lamp is a riddle: at 2500 it is far too big for the picture, so one sees only a
    /// part of it in a dull blue. The shining one is shown whole, with its lights as a second
    /// picture at the same place and size, which must stay equal to fit.
    /// </summary>
    static Node Lamp(bool shines) => shines
        ? View(Place.Street, Mood.Night, 1.2f, 0, 40,
            Pic("scenery/street lamp", 0, 50, 960), Pic("scenery/street lamp lights", 0, 50, 960), Glow(0, 330, 900), Glow(0, -60, 1500),
            Friend("fox", -330, Pose.Dance, 1.25f, -395), Friend("pip", 330, Pose.Dance, 1.4f, -395))
        : DarkStreet(Pic("scenery/street lamp", 0, -720, 2500).Lit("#B9C2EC"));

    /// <summary>
    /// The light and the shadow share x, so the dog stays in the middle of the bright spot. Two
    /// wobbles, at .6 and at 1.4, let it move twice.
    /// </summary>
    static Node DogOnTheWall(float x, float size) => AsOne(
        Box(0, 0, 1960, 1120, 0, "#FFE6AE", "#F7C97C"),
        Candlelight(x, 60, 1150),
        Pic($"{HandAsDog}/shadow", x, 40, size).Wobbles(5, .6f, .4f).Wobbles(5, 1.4f, .4f));

    /// <summary>
    /// A photo has its name, the picture before, the picture after, the riddle, the reply and who
    /// says it. The first picture must not give away too much: "carrot" shows Dad in the dark with
    /// something in his hand, and only the second shows Rabbit eating it. The pages of the tale
    /// come last in the call, after the whole quiz.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L21_V4(), ChangingPhotos.Of(new C8_L21_V4_quiz(), Place.Night,
            ("lamp", Lamp(false), Lamp(true), "At ten the power came back. What can shine again?", "Here I am again! Did you miss me?", "mum"),
            ("carrot",
                Dark(Place.Kitchen, 0, 0, 1100, Friend("dad", 0, Pose.Hold, 1.15f, -395, "🥕").Feels(Feeling.Surprised)),
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend("dad", -340, Pose.Think, 1.1f, -395).Feels(Feeling.Surprised), Friend("rabbit", 340, Pose.Eat, 1.3f, -395, "🥕"), Pic("🕯️", 10, -290, 260)),
                "Rabbits love it, but it isn't a candle.", "Yum! This candle is good for my eyes.", "rabbit"),
            ("sky",
                View(Place.Hills, Mood.Night, 1.2f, 0, 40, Stars()),
                View(Place.Hills, Mood.Night, 1.3f, 0, 60, [.. Stars(), Glowing("⭐", 280, 110, 640), Eyes(280, 110, 110), Friend("jun", -440, Pose.PointUp, 1.35f, -395).Feels(Feeling.Surprised)]),
                "What can you see when all the lamps are off?", "We were here all the time.", "owl"),
            ("door",
                Dark(Place.Room, 0, 0, 1200, Pic("scenery/open door", 0, 20, 1060).Lit("#6F78AC"), WithSoup(-30, 1.05f)),
                Dark(Place.Kitchen, 0, 0, 1300,
                    WithSoup(0, 1.1f), Pic("🕯️", -730, -280, 260), Pic("🕯️", 730, -280, 260), Friend("mei", -420, Pose.Clap, 1, -395).Feels(Feeling.Hungry), Friend("bear", 420, Pose.Clap, 1, -395).Feels(Feeling.Hungry)),
                "Knock, knock! Who didn't want to be alone?", "Good evening! I have hot soup for everybody.", "mum"),
            ("hand",
                Wall(0, Pic("🤚🏻", 0, 60, 760), Box(20, -450, 330, 380, 30, "#F5B93C", "#E29A25"), Box(20, -285, 370, 90, 40, "#FFD778", "#F5B93C")),
                AsOne(DogOnTheWall(300, 900), Friend("🐕", -620, Pose.Sit, 1.3f).Feels(Feeling.Surprised)),
                "It has five fingers and can't bark. Or can it?", "Woof! Now fold your thumb.", "fox")),
        ("jun", "At eight the whole street was dark.",
            DarkStreet(Pic("scenery/street lamp", 520, 70, 1000).Lit("#8C96C8"), Pic("🌙", 320, 445, 160).Shining(), Friend("jun", -380, Pose.PointUp, 1.5f, -395).Feels(Feeling.Surprised))),
        ("jun", "Dad was looking for candles. He found a carrot.",
            Dark(Place.Kitchen, 0, 0, 1000, Friend("dad", 200, Pose.Hold, 1.15f, -395, "🥕").Feels(Feeling.Surprised), Friend("owl", -420, Pose.Hold, 1.4f, -395, Taper))),
        ("jun", "Suddenly there were a hundred stars.",
            View(Place.Hills, Mood.Night, 1.3f, 0, 60, [.. Stars(comes: true), Friend("jun", -230, Pose.PointUp, 1.3f, -395), Friend("mei", 270, Pose.Cheer, 1.3f, -395)])),
        ("jun", "The neighbours came out with chairs.",
            DarkStreet(
            [
                Glow(-290, -250, 1100), Glow(290, -250, 1100),
                .. new[] { ("👩🏻‍🦰", -580f), ("dad", 0f), ("👨🏻‍🦱", 580f) }.SelectMany(n => new[] { Pic("🪑", n.Item2, -190, 600), Friend(n.Item1, n.Item2, Pose.Sit, 1.02f, -360) }),
                Pic("🕯️", -290, -330, 220), Pic("🕯️", 290, -330, 220),
            ])),
        ("jun", "We made shadows on the wall. My hand was a dog.",
            AsOne(DogOnTheWall(380, 960), Pic("🕯️", -320, -230, 330), Friend("jun", -640, Pose.Point, 1.25f).FacingRight().Feels(Feeling.Laughs), Pic($"{HandAsDog}/hand", -330, 40, 250))),
        ("jun", "When the light came back, everybody said \"Oh no!\"",
            View(Place.LivingRoom, Mood.Night, 1.2f, 0, 40,
                Cord(Color.Ink, 8, new(0, 560), new(0, 430)), Glowing("💡", 0, 350, 230).Turned(180),
                Friend("mei", -640, Pose.Head, 1.15f, -395).Feels(Feeling.Sad), Friend("jun", -230, Pose.Shrug, 1.15f, -395).Feels(Feeling.Sad), Friend("dad", 210, Pose.Shrug, 1, -395).Feels(Feeling.Sad), Friend("owl", 640, Pose.Hold, 1.15f, -395, Taper).Feels(Feeling.Sad))));

    // The neighbour has a bowl between her hands.
    static Node WithSoup(float x, float size) => AsOne(Friend("👩🏻‍🦰", x, Pose.Knees, size, -395), Pic("soup", x, -395 + 190 * size, 250 * size));

    /// <summary>
    /// The stars are made anew each time the result is walked through, as Select is lazy. With
    /// comes they appear one after another, from .2 up to 1.45 for the last.
    /// </summary>
    static IEnumerable<Node> Stars(bool comes = false) => Enumerable.Range(0, 26).Select(i =>
    {
        // The remainders scatter the stars without chance, so both photos of "sky" have the same
        // stars in the same places. x stays between -900 and 899 and y between 130 and 509, above
        // the ground, and the sizes are 70, 110 and 150. Star 1 is at 271 - 900 = -629 and 17 +
        // 130 = 147, with size 110.
        var star = Pic("⭐", i * 271 % 1800 - 900, i * 397 % 380 + 130, 70 + i % 3 * 40);
        return comes ? star.Comes(.2f + i * .05f) : star;
    });
}
