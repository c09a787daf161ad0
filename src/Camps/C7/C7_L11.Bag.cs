/*
 * Builds the picture pages of a camping night: two quizzes on cards, one on lit tents, and a
 * bedtime conversation. A plain string such as "campfire" ties the card quizzes together: it names
 * the card, is compared with the answer, and picks the picture in Look and the reaction in Plays,
 * so its spelling must agree in all of them. Night turns a question's number into a backdrop, and
 * Watched and V8 lay three cards over it. V8 also fills the sleeping bag by one guest per
 * question, taking faces from guests and seats from Head. The shared tables are only read, so a
 * page depends on nothing but its number and texts.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever hears the owl jumps into Bear's sleeping bag, until there are ten in it.
public sealed partial class C7_L11
{
    /// <summary>They fly up into the dark.</summary>
    static Node Sparks(float x, float y, float size) => AsOne(
        new[] { (-110, -130, 150), (80, -60, 230), (-90, 70, 180), (120, 150, 140), (-10, 200, 110) }.SelectMany(dot =>
        {
            // The offsets and widths are laid out for a size of 440 and scaled from there. With
            // size 400 the dot (80, -60, 230) lands about 73 right of x and 55 below y, and is 209
            // wide.
            var (left, up, wide) = (x + dot.Item1 * size / 440, y + dot.Item2 * size / 440, dot.Item3 * size / 440);
            return new[] { Oval(left, up, wide * .9f, wide * .9f, "#FF7A2B60"), Pic("✨", left, up, wide).Floating() };
        }));

    /// <summary>
    /// The order is the order of jumping in, and the index also picks the seat in Head. Bag reads
    /// the first entries up to its count, so more than ten guests would run past the end.
    /// </summary>
    static readonly Sprite[] guests = ["🐻", "🦊", "🐼", "🐭", "🐰", "🐤", "🦝", "🐸", "🐱", "🐶"];

    // They pile up: four, three, two, and one on top.
    static Vector2 Head(int guest) => guest switch
    {
        < 4 => new(-880 + guest * 116, -160),
        < 7 => new(-822 + (guest - 4) * 116, -52),
        < 9 => new(-764 + (guest - 7) * 116, 56),
        _ => new(-706, 164),
    };

    /// <summary>
    /// Guests are listed from last to first, and the bag's boxes come after them all. With jumps,
    /// only guest all - 1 starts outside at (-330, 240). Its first move goes halfway across at
    /// height 380, for guest 9 to (-706 - 330) / 2 = -518, and the second starts at .5, when the
    /// first has ended (.2 + .3). Zero guests leave just the bag.
    /// </summary>
    static Node Bag(int all, bool jumps = false) => AsOne(AsOne(
    [
        .. Enumerable.Range(0, all).Reverse().Select(i => jumps && i == all - 1
            ? Pic(guests[i], -330, 240, 140).Floating().Moves((Head(i).X - 330) / 2, 380, .2f, .3f).Moves(Head(i).X, Head(i).Y, .5f, .3f)
            : Pic(guests[i], Head(i).X, Head(i).Y, 140).Floating()),
        Box(-706, -285, 500, 130, 56, "#5B9BF5", "#2F62BD"),
        .. SideBySide(5, 90).Select(at => Box(-706 + at, -300, 10, 80, 5, "#3D7BE0", "#2A57A8")),
        Box(-706, -232, 480, 46, 23, "#FFC56B", "#F09A35"),
    ]).Sized(1.3f).At(306, 100));

    /// <summary>
    /// The picture on a card before anyone has chosen. "wood" has no case of its own and gets the
    /// three logs from the default, and so would a misspelt name, without any error.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "campfire" => Campfire(x, 430),
        "sausage" => Pic(Sausage, x, -130, 450),
        "marshmallow" => AsOne(Log(x, 360), Pic(Marshmallow, x, -120, 300).Floating()),
        "noise" => AsOne(InTheDark("bush", x, -150, 430).Wobbles(4, .2f).Wobbles(4, .9f), Crack(x, 100, .7f)),
        "spark" => Sparks(x, -60, 400),
        "shooting star" => Pic(Star, x, 190, 350).Floating(),
        "torch" => Pic("🔦", x, -170, 355),
        "tent" => Pic("⛺", x, -110, 470),
        "rope" => Pic("🪢", x, -170, 355),
        _ => AsOne(Pic("🪵", x - 90, -240, 270), Pic("🪵", x + 100, -240, 270), Pic("🪵", x, -110, 270).Floating()),
    };

    /// <summary>
    /// What the right card shows once it is chosen, with x as its middle. The star is first put at
    /// the upper left within .01 and only then sweeps back over x, so that it seems to come from
    /// afar. The default keeps the logs from Look and sets fire to them.
    /// </summary>
    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "campfire" => [Campfire(x, 430).Grows(1.15f, 0, .4f), Friend("mouse", x - 230, Pose.Dance, .5f), Friend("mouse", x + 230, Pose.Dance, .5f)],
        "sausage" => [Friend("fox", x - 70, Pose.Shoulders, .95f).Feels(Feeling.Surprised), Friend("🐕", x + 170, Pose.Laugh, .75f), Pic("sausage", x + 130, -40, 170).Floating()],
        "marshmallow" => [Friend("owl", x, Pose.Eat, .95f, holds: Marshmallow).Feels(Feeling.Yummy), Log(x + 240, 260)],
        "noise" => [InTheDark("bush", x + 60, -150, 430), Friend("🦔", x - 60, Pose.Sleep, .8f), Pic("💤", x + 60, 130, 210).Floating()],
        "spark" => [Sparks(x, -60, 400).Bobs(30, 130, .1f, 1), Sparks(x, 230, 230)],
        "shooting star" => [Pic(Star, x, 190, 330).Floating().Moves(x - 260, 430, 0, .01f).Moves(x + 30, 330, .1f, .8f), Friend("panda", x, Pose.PointUp, .6f)],
        "torch" => [Pill("light", x + 60, -60, 560, 560, "#FFF0A850"), Friend("jun", x, Pose.Hold, .95f, holds: "🔦")],
        "tent" => [Pic("⛺", x, -110, 470).Wobbles(4, .1f), Pic("💤", x + 130, 230, 230).Floating()],
        "rope" => [Pic("⛺", x, -130, 430), Pic("🪢", x - 190, -250, 190), Friend("mei", x + 160, Pose.Pull, .6f)],
        _ => [Look(what, x), Pic("🔥", x, 90, 330).Floating().Comes(.1f).Wobbles(5, .3f)],
    };

    /// <summary>
    /// Night goes round these by question number, so question 5 is back at the first place.
    /// </summary>
    static readonly Place[] outside = [Place.CampSite, Place.Forest, Place.River, Place.Mountains, Place.Beach];

    /// <summary>
    /// Zoom and sideways shift repeat every three numbers (1.2, 1.32, 1.44 and -90, 0, 90), the
    /// places every five. So a view comes back only after fifteen questions, and V8 never shows the
    /// same one twice among its ten.
    /// </summary>
    static Node Night(int i, params IEnumerable<IPiece?> with) => View(new(outside[i % outside.Length], Mood.Night), 1.2f + i % 3 * .12f, i % 3 * 90 - 90, 40, with);

    // Two eyes in the dark come nearer and nearer. Who hears them can't see them yet.
    static QuestionPage Watched(int i, string line, string answer, string reply, params string[] three)
    {
        // The eyes grow from .62 at question 0 to 1.02 at question 5, and change sides with even
        // and odd numbers.
        var (size, x) = (.62f + i * .08f, i % 2 == 0 ? 330f : -310);
        // The tree's foot is 390 below its own middle. Adding 390 * size cancels that out, so the
        // foot stands at -130 however large the tree gets.
        var y = 390 * size - 130;
        // For "noise" a null takes the place of the eyes, which Night's nullable pieces allow. Zip
        // stops at the shorter list, so a fourth name would be dropped silently. Only the card
        // equal to the answer gets a reaction, so the answer must be among the three.
        return new(line, answer, Night(i,
        [
            answer == "noise" ? null : AsOne([InTheDark("🌳", 0, -110, 560), .. Eyes(0, 0)]).Sized(size).At(x, y),
            .. three.Zip(new float[] { -600, 10, 620 }, (what, at) => Spot(what, at, -100, 480, 520, Look(what, at), what == answer ? [.. Plays(what, at)] : [])),
        ]), reply);
    }

    /// <summary>
    /// The numbers must rise from 0 in page order, as they make the eyes come nearer. Question 1 is
    /// the noise and shows none, so the eyes step from .62 straight to .78.
    /// </summary>
    public Node V4() => AskOnPages(Place.CampSite, "owl",
        Watched(0, "It's long and brown, and it hisses on Fox's stick.", "sausage", "Grandpa's dog dreams of this sausage.", "campfire", "sausage", "spark"),
        Watched(1, "Crack, hoo! It comes out of the dark bush. What do you hear?", "noise", "What a noise! The hedgehog is snoring.", "marshmallow", "spark", "noise"),
        Watched(2, "The wood is dry, and Dad has the matches. What does he make?", "campfire", "Two mice are dancing round the campfire.", "campfire", "marshmallow", "sausage"),
        Watched(3, "Tiny lights jump out of the fire. What are they?", "spark", "One spark flies up and becomes a star.", "sausage", "spark", "marshmallow"),
        Watched(4, "Quick, make a wish! What do you see?", "shooting star", "My wish is a secret.", "shooting star", "campfire", "sausage"),
        Watched(5, "It's white and sweet, and then it sticks to your nose.", "marshmallow", "A marshmallow! Thank you, that's for me.", "sausage", "campfire", "marshmallow"));

    /// <summary>
    /// The wardrobe tells the story: it shakes while shut, opens, speaks, and at last stands empty
    /// with Grandpa beside it. The sleeping Grandma in the opening picture is what makes his last
    /// question funny.
    /// </summary>
    public Node V5()
    {
        // Scenes share one bedroom at night and differ only in zoom, shift and pieces, so the room
        // stays the same through the talk.
        static Node Room(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), zoom, x, 40, with).Bare(Furnishing.Bed);
        // Adding half the size keeps the foot at -355: a wardrobe of 900 has its middle at 95, one
        // of 980 at 135. The first word must belong to an existing picture name, such as
        // "shut-wardrobe".
        static Node Closet(string how, float x, float size = 900) => Pic($"{how}-wardrobe", x, -355 + size / 2, size);
        // On "three!" the shut wardrobe leaves and the full one comes at the same moment, 2. Both
        // need the same place and size, or the door would seem to jump instead of open.
        return TalkInPictures(
            View(new(Place.LivingRoom, Mood.Night), 1.2f, 0, 40, Friend("grandma", -160, Pose.SleepInBed, 1.3f), Pic("💤", 260, 290, 230).Floating()),
            ("jun scared", "Mei! Listen! What's that noise?", Room(1.2f, 0, Friend("mei", -600, Pose.SleepInBed, 1), Friend("jun", -60, Pose.Listen, 1.1f).FacingRight(), Closet("shut", 580).Wobbles(3, .3f))),
            ("mei tired", "It's only the wind, Jun.", Room(1.6f, -200, Friend("mei", 0, Pose.SleepInBed, 1.6f).Feels(Feeling.Tired))),
            ("jun", "The wind doesn't say \"Rrrr-pff\".", Room(1.5f, 200, Friend("jun", -530, Pose.Point, 1.15f).FacingRight(), Closet("shut", 330, 980).Wobbles(5, .2f).Wobbles(5, 1.2f), Pic("💨", -130, 60, 230).Floating())),
            ("mei", "Then it's a train.", Room(1.5f, -100, Friend("mei", -500, Pose.Think, 1.2f), Oval(330, 130, 900, 620, Color.White, "#DDE5F3"), Oval(-110, -60, 100, 84, Color.White), Pic("🚂", 330, 130, 560).Floating())),
            ("jun laughs", "A train in our wardrobe?", Room(1.4f, 100, Friend("jun", -430, Pose.Laugh, 1.2f), Closet("shut", 400).Wobbles(4, .2f))),
            ("mei", "One … two … three!", Room(1.3f, 0, Friend("jun", -730, Pose.Eyes, 1), Friend("mei", -330, Pose.Point, 1.1f).FacingRight(), Closet("shut", 330, 980).Leaves(2), Closet("full", 330, 980).Comes(2))),
            ("grandpa", "Shh! We're playing hide and seek.", Room(1.8f, 200, Pic("talking-wardrobe", 0, -190, 1500))),
            ("grandpa", "Is Grandma still looking for me?", Room(1.3f, 100, Closet("empty", 560), Friend("grandpa", 60, Pose.Whisper, 1.15f), Friend("mei", -400, Pose.Laugh, 1.05f), Friend("jun", -740, Pose.Laugh, 1))));
    }

    // In the lit tents one sees what is in them, but only as a shadow. Then it comes out.
    public Node V7()
    {
        (string Line, string Answer, string Reply, string[] Three, Node Then)[] asked =
        [
            ("What dances and has no feet?", "campfire", "The campfire! Dance with it.", ["campfire", "owl", "sausage"],
                Night(0, Campfire(0, 620).Wobbles(4, .2f).Wobbles(4, 1.2f), Friend("fox", -560, Pose.Dance, 1.1f), Friend("bear", 560, Pose.Dance, 1.1f))),
            // A burnt one draws as well as a pencil.
            ("What is Fox's favourite pencil?", "sausage", "A black sausage draws very well.", ["marshmallow", "sausage", "campfire"],
                Night(1, Friend("fox", -480, Pose.Point, 1.2f).FacingRight(), Box(330, 20, 760, 700, 24, "#FFFDF4", "#EFE6D0"), Stroke("M 0 200 L 0 90 L 90 0 L 180 90 L 180 200 Z", 20, Color.Ink, Color.Ink).Sized(1.7f).At(180, 150), InTheDark("sausage", 60, -60, 330).Floating().Bobs(90, 40, .1f, 1))),
            ("What is a pillow for a mouse?", "marshmallow", "A marshmallow. Sleep well, Mouse!", ["owl", "shooting star", "marshmallow"],
                Night(2, Pic(Marshmallow, 0, -150, 760), Friend("mouse", 0, Pose.Lie, 1, 90).Feels(Feeling.Asleep).Meant(), Pic("💤", 400, 300, 260).Floating())),
            ("Which star is in a hurry?", "shooting star", "A shooting star. Whoosh!", ["shooting star", "sausage", "campfire"],
                Night(3, Pic(Star, -600, 230, 560).Floating().Moves(430, 130, .1f, 1.2f), Friend("panda", -200, Pose.PointUp, 1.15f))),
            ("Who asks \"Who?\" all night?", "owl", "Who? Owl, of course!", ["marshmallow", "owl", "shooting star"],
                Night(4, Friend("owl", 0, Pose.Shrug, 1.35f), Text("Who?", 150, -560, 230, 460, color: "#FFC93C", weight: 800), Text("Who?", 150, 560, 130, 460, color: "#FFC93C", weight: 800))),
        ];
        // The owl is the default, so a new name without a case would throw an owl's shadow.
        static Sprite Inside(string what) => what switch { "campfire" => Fire, "sausage" => Sausage, "marshmallow" => Marshmallow, "shooting star" => Star, _ => "🦉" };
        // Each name gets its x before the sorting, so a tent keeps its place when OrderBy puts the
        // right one last: "campfire" in question 0 stays at the left though it is listed third.
        // The colour is counted from x, where -610, 0 and 610 give 0, 1 and 2, so a new spacing
        // must be changed in all three spots. The Night numbers written in the table match i, so
        // that a reaction plays before the same backdrop; reordering the questions means
        // renumbering them.
        return AskOnPages(Place.CampSite, "mouse", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, Night(i,
            a.Three.Zip(SideBySide(3, 610), (what, x) => (what, x)).OrderBy(tent => tent.what == a.Answer).Select((tent, n) =>
                Spot(tent.what, tent.x, 0, 560, 640, AsOne(Tent(tent.x, Strong[(i + (int)(tent.x / 610) + 1) % Strong.Length]), Group("shadow", tent.x, -50, 400, 400, new Picture(Inside(tent.what)) { Color = "#2A1E45", Touchable = false })),
                    tent.what == a.Answer ? [a.Then] : []))), a.Reply))]);
    }

    // One that is lit from inside.
    static Node Tent(float x, Color color) => Cut("M -172 190 Q -160 -180 0 -186 Q 160 -180 172 190 Z", 10, color.Lighter(.55f), color).Sized(1.65f).At(x, 0);

    /// <summary>
    /// Each of the ten things is the answer once, and there is one question for each guest. An
    /// eleventh question would need an eleventh guest and a seat for it.
    /// </summary>
    public Node V8()
    {
        (string Line, string Answer, string[] Three)[] asked =
        [
            ("Owl flies through the night for this sweet thing.", "marshmallow", ["campfire", "marshmallow", "rope"]),
            ("Click! I can see the path again.", "torch", ["torch", "wood", "noise"]),
            ("Fox's is black on all sides.", "sausage", ["tent", "spark", "sausage"]),
            ("Crrrk! You can't see it. What is it?", "noise", ["marshmallow", "noise", "campfire"]),
            ("The fire is hungry. What does it eat?", "wood", ["wood", "rope", "torch"]),
            ("Make a wish, quick!", "shooting star", ["tent", "noise", "shooting star"]),
            ("It jumps out of the flames and goes out.", "spark", ["torch", "spark", "marshmallow"]),
            ("Four friends sleep in it, and the rain stays out.", "tent", ["tent", "campfire", "wood"]),
            ("Walk, don't run! What is near?", "campfire", ["rope", "marshmallow", "campfire"]),
            ("The wind pulls at our roof. Tie it down!", "rope", ["wood", "rope", "torch"]),
        ];
        // The question number is also the number of guests already in the bag. A page therefore
        // opens with the heads that the page before ended with.
        var quiz = AskOnPages(Place.CampSite, "panda", [.. asked.Select((a, i) =>
        {
            // Kept in a variable because the same node is needed twice: in the picture, and in
            // Instead as the thing to be replaced.
            var bag = Bag(i);
            // The cards sit further right than in Watched to leave room for the bag. Look and
            // Plays are drawn around 0, since Smaller scales first and moves to x afterwards; a
            // picture already at x would be shifted by the scaling too. A right answer in question
            // 3 swaps the bag of three for one of four, with guest 3 jumping in.
            return new QuestionPage(a.Line, a.Answer, Night(i,
            [
                bag,
                .. a.Three.Zip(new float[] { -70, 350, 770 }, (what, x) => Spot(what, x, -110, 400, 460, Smaller(Look(what, 0), x), what == a.Answer ? [new Instead { of = bag }, Smaller(AsOne(Plays(what, 0)), x), Bag(i + 1, jumps: true)] : [])),
            ]));
        })]);
        // Beside the bag there is less room.
        static Node Smaller(Node what, float x) => AsOne(what).Sized(.86f).At(x, -48);
        // The closing picture holds all ten, as the last right answer left them, moved 330 to the
        // right.
        return WithCounter(quiz, Night(0, Bag(10).At(330, 0), Friend("owl", 430, Pose.Ask, 1.3f), Campfire(800, 260)))
            .Ends("owl", "Who … who … who has room for me?");
    }
}
