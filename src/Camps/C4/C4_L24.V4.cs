/*
 * Builds the bus windows for V2, the six talks of V4 and the looks that V7 and V8 borrow. A
 * feeling travels as an index into Words or as its text; Looks turns the text into a pose and a
 * face, and Seated and Feels both go through it. AtTheBus sets such faces side by side and gives
 * the right one what Helped draws. V4 fills each place with a waiting friend and three cards, then
 * reads the right card back by its name.
 */
namespace Kestova.Camps;

// Whoever feels something is found among others, and then something happens to them.
public sealed partial class C4_L24
{
    /// <summary>
    /// Here right is an index into both Words and friends, and turn is the round in V2. V2 looks
    /// for the windows among the direct children of this view, so don't wrap them in a further
    /// group.
    /// </summary>
    Node AtTheBus(int turn, int right)
    {
        // Frame, touch area and reward share these measures, so they cover each other. In the
        // pairs below the right feeling itself is left out: excited, 3, gets worried and bored, 5
        // and 1.
        const float width = 540, height = 610, y = 90;
        // Two other feelings that don't go with what is told.
        int[] seats = [.. Among(right, turn, right switch { 0 => [1, 4], 1 => [0, 3], 2 => [4, 0], 5 => [3, 1], 3 => [5, 1], _ => [1, 3] })];
        return View(Place.Street, 1, 0, 0,
        [
            Box(0, 60, 2000, 880, 0, "#FFD23F", "#F5A81C"),
            Box(0, -300, 2000, 60, 0, "#FFF3C4", "#F0DDA0"),
            .. seats.Select((who, i) =>
            {
                // Three windows stand at -610, 0 and 610; being 540 wide, they have 70 between
                // them.
                var x = -610 + i * 610;
                // Here who is the feeling, not the friend: Seated gets right as the one who sits
                // and who as what the face shows.
                Node Window() => AsOne(
                    Box(x, y, width, height, 60, Color.White, "#E6D9C4"),
                    Group("window", x, y, width - 40, height - 40, new Mask { Radius = 44 }, new Shape { Color = "#D6F0FF", Bottom = "#9FD4F2", Radius = 44 }, Seated(right, who)));
                // The name of the spot is the text that V2 keeps in answerList. The reward brings
                // its own frame and has no mask, so the friend can reach over the edge; it stands
                // outside the window group, which is why Helped needs x.
                return Spot(Words[who].Text, x, y, width, height, Window(), who == right ? [AsOne(Box(x, y, width, height, 60, Color.White, "#E6D9C4"), Box(x, y, width - 40, height - 40, 44, "#D6F0FF", "#9FD4F2"), Helped(who, x))] : []);
            }),
        ]);
    }

    // The same friend sits at all three windows, so only the face tells the feeling. Counted from the middle of the window.
    Node Seated(int who, int feels)
    {
        // The glass reaches 285 down from its middle, and feet at -400 to -440 lie below that, so
        // the mask leaves just the upper part of the friend. The last arm is the rabbit, 5.
        var (size, foot) = who switch { 0 => (1f, -440f), 1 => (1f, -430), 2 => (1.2f, -440), 3 => (1.4f, -420), 4 => (1.4f, -400), _ => (1.15f, -430) };
        var looks = Looks(Words[feels].Text, friends[who], 0, size, foot);
        // Owl keeps the hat and Mouse the flower whatever they feel; on the right face alone these
        // would tell the answer.
        return who switch { 0 => UnderAFrog(looks), 4 => AsOne(looks, Pic("🌻", 130, -180, 290)), _ => looks };
    }

    /// <summary>Anybody can feel anything.</summary>
    static Node Looks(string feels, string who, float x, float size = 1.1f, float foot = NearFeet)
    {
        Node Does(Pose pose, Feeling feeling) => Friend(who, x, pose, size, foot).Feels(feeling);
        // The last arm serves "worried", but also any text not listed: rename a word in Words and
        // not here, and its friend looks worried.
        return feels switch
        {
            "surprised" => Does(Pose.Shoulders, Feeling.Surprised),
            "bored" => Does(Pose.Think, Feeling.Bored),
            "thirsty" => Does(Pose.Shoulders, Feeling.Tired).Behind(Pic("tongue", 0, 0, 0), .42f, .16f),
            "excited" => Does(Pose.Cheer, Feeling.Happy),
            "shy" => Does(Pose.Mouth, Feeling.Shy),
            _ => Does(Pose.Shoulders, Feeling.Worried),
        };
    }

    // Out of doors they are seen down to their feet, and only what they say tells how they feel.
    [ModuleInitializer]
    internal static void PaintWhole()
    {
        // A module initializer runs before other code of the module is used, so the names are
        // there when V7 sets them as Picture. Both places must spell them alike.
        void Whole(string who, Func<Node> look) => Sprite.Paint($"whole {who}", 512, () => Group("", 0, 0, 512, 512, look()));

        // The sprite reaches 256 down from its middle, so feet at -250 stand just above the edge.
        Whole("panda", () => AsOne(Friend("panda", -60, Pose.Think, .78f, -250), Pic("🍲", 165, -145, 230)));
        Whole("rabbit", () => Friend("rabbit", 0, Pose.SitOnTheGround, .85f, -250));
        Whole("bear", () => Friend("bear", 0, Pose.Hold, .78f, -250, "glass upside down"));
        Whole("fox", () => Friend("fox", 0, Pose.Think, .8f, -250));
        Whole("owl", () => Friend("owl", 0, Pose.Think, .85f, -250));
        Whole("mouse", () => Friend("mouse", 0, Pose.Think, .9f, -250));
    }

    // They lean out.
    static Node Helped(int who, float x) => who switch
    {
        0 => AsOne(Friend("owl", x, Pose.Cheer, 1.35f, -330).Feels(Feeling.Laughs), Pic("🎩", x, -190, 300), Pic("frog laughs", x, 0, 230).Moves(x, 360, .1f, .4f)),
        1 => Friend("bear", x, Pose.Drum, 1.25f, -350).Feels(Feeling.Laughs),
        2 => Friend("fox", x, Pose.Drink, 1.3f, -350, "🥤"),
        3 => AsOne(Friend("pip", x, Pose.Cheer, 1.5f, -300).Feels(Feeling.Laughs), Pic("🎂", x, -170, 360).Floating().Comes(.2f)),
        4 => AsOne(Friend("mouse", x, Pose.Eyes, 1.5f, -330).Feels(Feeling.Shy), Pic("🌻", x, -130, 330).Floating().Grows(1.9f, .1f, .5f)),
        _ => AsOne(Friend("rabbit", x, Pose.Hold, 1.15f, -350, "🐈").Feels(Feeling.Happy), Pic("❤️", x - 200, 180, 150).Comes(.4f)),
    };

    // Its face would tell what is to be read.
    static Node Written(string word, float y) => AsOne(Box(720, y, 440, 226, 40, Color.White, "#FFF1D6").Shaded(8), Text(word, 68, 720, y, 400, weight: 800));

    /// <summary>The face of the same boy, who feels this, and its name.</summary>
    static Node Face(string word, float y)
    {
        const float x = 720;
        // The cast makes the third item a node that may be null, for four of the feelings bring
        // nothing along. Tongue and stars are placed by hand for a boy of size .95 with his feet
        // at -365; if he moves, they must too.
        var (pose, feeling, thing) = word switch
        {
            "surprised" => (Pose.Shoulders, Feeling.Surprised, (Node?)null),
            "bored" => (Pose.Think, Feeling.Bored, null),
            "thirsty" => (Pose.Stand, Feeling.Tired, Pic("tongue", 0, -55, 46)),
            "excited" => (Pose.Cheer, Feeling.Happy, Pic("✨", 76, 70, 60)),
            "shy" => (Pose.Mouth, Feeling.Shy, null),
            _ => (Pose.Stand, Feeling.Worried, null),
        };
        return AsOne(
            Box(x, y, 440, 226, 40, Color.White, "#FFF1D6").Shaded(8),
            Group("face", x - 110, y, 200, 200, new Mask { Radius = 30 }, new Shape { Color = "#BFE6FF", Radius = 30 }, Friend("jun", 0, pose, .95f, -365).Feels(feeling), thing),
            Text(word, 46, x + 102, y, 210, weight: 800));
    }

    /// <summary>
    /// Waits is kept apart from Place because the same node is needed twice, in the place and in
    /// the Instead of the right card. Second is a wrong guess, and Answer names the feeling.
    /// </summary>
    public Node V4()
    {
        (string Who, string First, string Second, string Answer, string[] Faces, Node Place, Node Waits, Node Then)[] talks =
        [
            ("bear", "What's the matter, Bear?", "Are you sad?", "No, I'm bored.", ["bored", "excited", "thirsty"],
                View(new Backdrop(Place.LivingRoom, Mood.Rain), 1.3f, 100, 60),
                Friend("bear", -300, Pose.SitOnTheGround, 1.6f, NearFeet).Feels(Feeling.Bored),
                // Somebody has all the time in the world.
                AsOne(Friend("bear", -300, Pose.SitOnTheGround, 1.6f, NearFeet).Feels(Feeling.Bored).Looks(0, -8), Friend("🐌", -380, Pose.Stand, .45f, 255).FacingRight().Floating().Moves(-230, 255, .1f, 4))),
            ("fox", "What's the matter, Fox?", "Are you ill?", "No, I'm thirsty!", ["shy", "thirsty", "surprised"],
                View(Place.Desert, 1.2f, 0, 60, Pic("☀️", -760, 250, 280)),
                Looks("thirsty", "fox", -300, 1.6f),
                AsOne(Friend("🐘", 180, Pose.Water, 1.3f, NearFeet), Friend("fox", -400, Pose.Laugh, 1.4f, NearFeet), Pic("💦", -90, 300, 330).Comes(.1f).Sounds("fx:splash", .1f))),
            ("rabbit", "What's the matter, Rabbit?", "Are you bored?", "No, I'm worried. Where is my cat?", ["excited", "bored", "worried"],
                View(new Backdrop(Place.Bedroom, Mood.Night), 1.4f, 0, 60, Pic("open basket", 160, -310, 380)),
                Friend("rabbit", -330, Pose.Shoulders, 1.4f, NearFeet).Feels(Feeling.Worried),
                AsOne(Friend("rabbit", -330, Pose.Think, 1.25f, NearFeet).Feels(Feeling.Worried), Friend("🐈", -330, Pose.Sleep, .6f, 215).Comes(.2f))),
            ("mouse", "What's the matter, Mouse?", "Are you thirsty?", "No, I'm shy. So many people!", ["shy", "worried", "thirsty"],
                View(Place.Theatre, 1.2f, 0, 60, Friend("mei", -760, Pose.Clap, 1.05f, NearFeet).FacingRight(), Friend("panda", 260, Pose.Wave, 1.05f, NearFeet)),
                Friend("mouse", -260, Pose.Mouth, 1.35f, NearFeet).Feels(Feeling.Shy),
                // Only her tail doesn't fit in.
                AsOne(Friend("mouse", -260, Pose.SitOnTheGround, 1, NearFeet), Pic("🎩", -260, 260, 640).Floating().Moves(-260, -180, .1f, .3f))),
            ("pip", "What's the matter, Pip?", "Are you worried?", "No, I'm excited! We're flying to the sea!", ["bored", "excited", "shy"],
                View(Place.Airport, 1.2f, 0, 60, Pic("🧳", 130, -300, 330)),
                Friend("pip", -330, Pose.Jump, 1.5f, -380).Feels(Feeling.Happy),
                AsOne(Pic("✈️", -760, 60, 560).Moves(60, 290, .1f, 1.2f), Friend("pip", -330, Pose.Swim, 1.2f, -380).Feels(Feeling.Laughs).Wears(Clothes.Bathing))),
            ("owl", "What's the matter, Owl?", "Are you shy?", "No, I'm surprised! Who is in my present?", ["worried", "thirsty", "surprised"],
                View(Place.Party, 1.3f, -100, 60),
                AsOne(Friend("owl", -500, Pose.Shoulders, 1.4f, NearFeet).Feels(Feeling.Surprised).FacingRight(), Pic("🎁", 60, -190, 520)),
                AsOne(Friend("owl", -500, Pose.Fall, 1.2f, NearFeet).Feels(Feeling.Surprised).FacingRight(), Pic("frog laughs", 60, -40, 460).Moves(60, 170, .1f, .3f), Pic("🎁", 60, -190, 520))),
        ];
        var part = new C4_L24_V4 { introCount = 3, answerIdxList = [1, 3, 0, 4, 2, 5] };
        // In the order of the talks, not of Words. The text must be among the Faces of its talk,
        // or the look-up for answer_objs finds no card.
        string[] rights = ["bored", "thirsty", "worried", "shy", "excited", "surprised"];
        Node Choice(string face, int i, string right, Node waits, Node then)
        {
            // Cards at 268, 22 and -224; they are 226 high, so 20 is left between them.
            var y = 268 - i * 246;
            // Instead must get the very node that was added to the place; a friend merely drawn
            // the same would leave the first one standing. The right card also gets the face, at
            // the same x and y as its word.
            return (face == right
                ? Playing(face, 720, y, 440, 226, Written(face, y), new Instead { of = waits }, then, Face(face, y))
                : Playing(face, 720, y, 440, 226, Written(face, y))).Calls(part.btnClick);
        }
        // The spread runs this at once, so the cards are in their places before answer_objs asks
        // for them by name.
        part.quiz_objs = [.. talks.Select((t, n) =>
        {
            var right = rights[n];
            t.Place.Add(t.Waits);
            foreach (var choice in t.Faces.Select((face, i) => Choice(face, i, right, t.Waits, t.Then))) t.Place.Add(choice);
            return n == 0 ? t.Place : Later(t.Place);
        })];
        part.answer_objs = [.. talks.Select((t, n) => t.Place[rights[n]])];
        // The questions are spoken without a name, the answer with the name of the friend who
        // feels it.
        part.data = [.. talks.Select((t, i) => new C4_L24_V4_Data
        {
            f_str = t.First,
            f_clip = Spoken(t.First),
            s_str = t.Second,
            s_clip = Spoken(t.Second),
            t_str = t.Answer,
            t_clip = Spoken(t.Answer, t.Who),
            a_obj = part.answer_objs[i],
        })];
        return Scene(part, part.quiz_objs);
    }

    /// <summary>
    /// A wrong answer for V8, so no reward follows. The area reaches from 150 down to -410 whatever
    /// the size of the friend.
    /// </summary>
    static Node Other(string name, float x, Node who) => Spot(name, x, -130, 360, 560, who);

    static Node Feels(string what, string who, float x = 0) => Other(what, x, Looks(what, who, x));
}
