/*
 * Makes a quiz in a museum: six framed pictures, a riddle for each, and a scene in which the
 * picture comes out of its frame once it is found. The table hung holds the name, riddle, reply,
 * painting and scene of each picture, and its order is also the order of the questions. V6 builds
 * frames and scenes from it, links them pair by pair, and hands them to LooksFor with a room for
 * each question. When the six are done, AllOfThem brings the guests together.
 */
namespace Kestova.Camps;

// Pictures in golden frames, out of which things come.
public sealed partial class C3_L11
{
    // Bear and Mouse visit them, and all of them are so good that they come out.
    public Node V6()
    {
        // Larger than the frame of 390 by 420 it is put into, by 35 at each side and 40 above and
        // below, so the painting reaches its edges.
        static Node Sky(Color top, Color bottom) => Box(0, 0, 460, 500, 0, top, bottom);
        (string Name, string Asked, string Reply, Node[] Picture, Node ComesOut)[] hung =
        [
            ("cat", "Who wants to catch Mouse?", "Meow! What a nice picture!", [Sky("#FFD9E6", "#FFB8A8"), Pic("🐈", 0, -10, 390)], OnBearsHead()),
            ("boat", "I can see the sea in this picture.", "Sail away, little boat!", [Sky("#BFE6FF", "#E8F6FF"), Stretched("scenery/sea", 0, -140, 460, 200), Pic("⛵", 0, 0, 370)], TheMuseumIsASea()),
            ("apple", "I'm hungry! Which picture is red and round?", "<by=mouse>It's only a picture, Bear. You can't eat it!", [Sky("#F4FBD8", "#CFE8A0"), Pic("🍎", 0, 0, 390)], HungryBear()),
            ("moon", "It's night in this picture.", "Good night, moon!", [Sky("#2F3A80", "#6C74C8"), Pic("⭐", -140, 130, 70), Pic("⭐", 140, -140, 60), Pic("🌙", 0, 0, 330)], MouseOnTheMoon()),
            ("tree", "The artist has painted lots of green leaves.", "Look! A squirrel lives in this picture!", [Sky("#CFEFFF", "#FFF6D6"), Stretched("scenery/lawn", 0, -170, 460, 160), Pic("🌳", 0, 10, 390)], UnderTheTree()),
            ("king", "Who has a crown?", "Good morning, Your Majesty!", [Sky("#E6DAFF", "#B9A2EE"), Pic("🤴🏻", 0, -10, 370)], TheKingIsHere()),
        ];
        // Arrays, because both sets are used more than once: the frames as answers and as what is
        // dealt out, the scenes by the frames and by the quiz that holds them.
        Node[] spots = [.. hung.Select(h => Playing(h.Name, 0, 0, 450, 480, Golden(0, 0, 390, 420, h.Picture)))], comeOut = [.. hung.Select(h => Later(h.ComesOut))];
        // Paired by position, both in the order of hung, so the cat's frame brings OnBearsHead.
        foreach (var (spot, page) in spots.Zip(comeOut)) spot["right"].Add(new ComesAlive { Does = page, Stays = false });
        (Backdrop Where, float X, Pose Bear)[] rooms =
        [
            (new(Place.Museum), 200, Pose.Wave), (new(Place.Museum, Mood.Night), -200, Pose.Point), (new(Place.Museum), -300, Pose.Beg),
            (new(Place.Museum, Mood.Evening), 300, Pose.Think), (new(Place.Museum), 0, Pose.Explain), (new(Place.Museum, Mood.Evening), 100, Pose.Head),
        ];
        // Rooms and the strings in now go by question, so each needs six entries, and the string
        // for question k must contain k. The numbers are positions in spots, dealt to the three
        // places from left to right: "3,0,5" puts the cat, number 0, in the middle for the first
        // question. The right frame then hangs left, right, middle, left and right.
        var quiz = new C3_L03_V8().LooksFor(Place.Museum,
            [
                WithEachQuestion(rooms.Select(room => AsOne(Landscape(room.Where, 1.4f, room.X, 60), Friend("bear", 770, room.Bear, 1.05f, -400)))),
                // Who has been found hangs there again, so that nobody finds the next one by leaving them out.
                AsOne(new AFewAtATime { things = spots, now = ["3,0,5", "1,4,0", "5,1,2", "0,3,4", "4,1,3", "2,3,5"], places = [new(-700, 70), new(-205, 70), new(290, 70)] }),
            ],
            spots, [.. hung.Select(h => (h.Asked, h.Name))])
            .Replies([.. hung.Select(h => h.Reply)])
            .With([.. comeOut, AsOne(new TurnsWithQuestions { First = hung.Length }, Later(AllOfThem()))]);
        // Set on the finished quiz because LooksFor is what makes the node; without an Approach on
        // it this line would throw.
        quiz.Get<Approach>()!.Enough = 0;
        return quiz;
    }

    /// <summary>
    /// A frame with nothing but its background. Pass the colours of that picture's Sky, as the
    /// cat's and the king's scenes do, so that it is seen to be the one they left.
    /// </summary>
    static Node Empty(float x, float y, Color top, Color bottom) => Golden(x, y, 500, 520, Box(0, 0, 560, 560, 0, top, bottom));

    /// <summary>
    /// The cat starts at the empty frame's x, reaches Bear's x of 280 at .7 and sits down at that
    /// moment. If Bear is moved, her target has to move too.
    /// </summary>
    static Node OnBearsHead() => View(Place.Museum, 1.5f, -200, 60,
        Empty(-430, 110, "#FFD9E6", "#FFB8A8"),
        Friend("bear", 280, Pose.Eyes, 1.05f, -430).Feels(Feeling.Surprised),
        Friend("🐈", -430, Pose.Jump, .85f, -20).Moves(280, 172, .1f, .6f).Does(Pose.Sit, .7f));

    /// <summary>
    /// Mouse and boat are one node and sail in together. The sea is listed last so that it covers
    /// the lower part of Bear and of the boat.
    /// </summary>
    static Node TheMuseumIsASea() => View(Place.Museum, 1.4f, 200, 60,
        Friend("bear", 600, Pose.Swim, 1.1f, -270),
        AsOne(Friend("mouse", -190, Pose.Wave, .85f, -130).Floating(), Pic("⛵", 0, 0, 700)).At(-1300, 40).Moves(-230, 40, .1f, 1),
        Stretched("scenery/sea", 0, -430, 2300, 420));

    static Node HungryBear() => View(Place.Museum, 1.7f, -200, 40,
        Golden(-230, 80, 700, 640, Box(0, 0, 760, 700, 0, "#F4FBD8", "#CFE8A0"), Pic("🍎", 0, 0, 610)),
        Friend("bear", 420, Pose.Beg, 1.45f, -500).Feels(Feeling.Hungry).Looks(-8, 2),
        Friend("mouse", -790, Pose.Laugh, .9f, -400));

    /// <summary>
    /// Mouse sits in the same node as the moon and rises with it, straight up from -300 to 90, into
    /// the light that is already waiting there.
    /// </summary>
    static Node MouseOnTheMoon() => View(Place.Museum, Mood.Night, 1.4f, 0, 60,
        Pic("soft light", -180, 80, 1300),
        AsOne(Pic("🌙", 0, 0, 720), Friend("mouse", 30, Pose.Sit, .85f, -260).Feels(Feeling.Happy)).At(-180, -300).Moves(-180, 90, .1f, 1),
        Friend("bear", 620, Pose.SitOnTheGround, 1.15f, -400).Feels(Feeling.Asleep),
        Pic("💤", 800, 260, 200).Comes(.7f));

    /// <summary>
    /// The tree is listed first, so that bird and squirrel, who come at .5 and .7, show in front of
    /// its leaves.
    /// </summary>
    static Node UnderTheTree() => View(Place.Museum, 1.4f, 0, 60,
        Pic("🌳", -160, 60, 960),
        Pic("blue bird sits", -420, 180, 200).Comes(.5f),
        Pic("🐿️", 60, 230, 220).Comes(.7f),
        Friend("mouse", -640, Pose.Cheer, .9f, -400),
        Friend("bear", 590, Pose.PointUp, 1.15f, -420));

    static Node TheKingIsHere() => View(Place.Museum, Mood.Evening, 1.4f, -200, 60,
        Empty(-470, 110, "#E6DAFF", "#B9A2EE"),
        Friend("🤴🏻", -170, Pose.Wave, 1.15f, -420),
        Friend("bear", 490, Pose.Bow, 1.2f, -420));

    /// <summary>
    /// Shown from turn 6, counted from 0, which is the one after the last question.
    /// </summary>
    static Node AllOfThem() => View(Place.Museum, Mood.Evening, 1.3f, 0, 60,
        Pic("🌙", 330, 270, 330),
        Friend("🤴🏻", -500, Pose.Dance, 1, -410),
        Friend("🐈", -60, Pose.Cheer, 1.3f, -400),
        Friend("mouse", 330, Pose.Dance, .95f, -400),
        Friend("bear", 710, Pose.Laugh, 1.1f, -420));
}
