/*
 * Builds the scenes and questions of a lesson on hobby words, and V2, V4, V7 and V8 each return
 * one whole exercise as a single node. In V4, V7 and V8 plain strings hold it together: the same
 * phrase names a choice, picks its picture in a switch and is given as the answer, so it must be
 * spelled alike in all those places. The switches end in a default picture, so a misspelled phrase
 * shows the wrong friend or thing instead of failing. V8 also lets its scarf grow with the
 * question's index, which ties its number of questions to the points in way. Nodes are made anew
 * on each call, and way is only read.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Out of Zarir's hat comes a scarf that never ends, and every hobby is done at full size.
public sealed partial class C7_L06
{
    /// <summary>
    /// The corners of the scarf from the hat to its far end. A piece lies between two neighbours,
    /// so these eleven points give ten pieces at most, and Scarf(11) would read past the end. V8
    /// reaches Scarf(10) with its last question, so one more question there needs one more point
    /// here.
    /// </summary>
    static readonly Vector2[] way =
        [new(-770, -150), new(-700, -40), new(-600, -130), new(-520, -260), new(-390, -320), new(-230, -295), new(-70, -325), new(90, -295), new(250, -325), new(420, -295), new(600, -325)];

    /// <summary>So many scarves are knotted together and run along the ground.</summary>
    static Node Scarf(int all, bool grows = false) => AsOne(
    [
        .. Enumerable.Range(0, all).Select(i =>
        {
            // Piece i runs from point i to point i + 1. With all at 0 the range is empty and no
            // knots are taken either, so only the hat is left: that is how V8 begins.
            var (from, to) = (way[i], way[i + 1]);
            // A box is placed by its middle, so the point halfway is needed as well as the
            // direction. The first piece goes from (-770, -150) to (-700, -40): along is (70, 110)
            // and middle is (-735, -95).
            var (along, middle) = (to - from, (from + to) / 2);
            // The extra 26 lets a piece reach 13 beyond both of its points, so no gap opens where
            // two pieces meet at an angle; the ovals listed after them cover the joints. The first
            // piece is about 130 long and so 156 wide, turned by about 58 degrees. Atan2 gives
            // radians, hence the factor. The colours start again when Strong runs out, and the
            // knot at a piece's end takes the same index and so the same colour.
            var piece = Box(middle.X, middle.Y, along.Length() + 26, 78, 34, Strong[i % Strong.Length].Lighter(.3f), Strong[i % Strong.Length]).Turned(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
            // Only the newest piece makes an entrance; the earlier ones must be there at once,
            // because the player has seen them already. The knots take no notice of grows, so the
            // last knot is there from the start too.
            return grows && i == all - 1 ? AsOne(piece).Comes(.2f) : piece;
        }),
        .. way.Skip(1).Take(all).Select((at, i) => Oval(at.X, at.Y, 54, 60, Strong[i % Strong.Length].Lighter(.1f), Strong[i % Strong.Length].Darker(.1f))),
        Hat(-760, -240, 330),
    ]);

    /// <summary>
    /// The still picture of a choice in V8, before it is answered. It comes as one node, with
    /// several things tied together by AsOne. Positions across are counted from x, so a picture can
    /// stand in any of the three places, while heights are fixed. The default is there for "sing",
    /// but any unknown phrase lands in it too. A new phrase needs a case here and in Plays.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "hobby" => AsOne(Friend("jun", x, Pose.Hold, 1, holds: "⚽"), Pic("📖", x - 190, -290, 170), Pic("🎨", x + 190, -280, 180)),
        "take photos" => Friend("panda", x, Pose.Hold, .95f, holds: "📷"),
        "bake" => Friend("bear", x, Pose.Hold, .88f, holds: "dough", wears: "cooks-hat"),
        "collect shells" => AsOne(Friend("snail", x - 110, Pose.Stand, 1), Pic("open-box", x + 130, -230, 250), Pic("🐚", x + 100, -130, 110).Floating(), Pic("🐚", x + 170, -130, 110).Floating()),
        "gardening" => AsOne(Friend("mouse", x + 60, Pose.Plant, 1.05f), Pic("🪴", x - 190, -250, 190)),
        "magic trick" => Friend("zarir", x, Pose.Hold, .95f, holds: "🎩"),
        "paint" => Friend("rabbit", x, Pose.Paint, .85f),
        "read" => Friend("owl", x, Pose.Read, .95f),
        "swim" => AsOne(Oval(x, -270, 540, 170, "#8AD9FC", "#3D9BE0"), Friend("fox", x, Pose.Swim, .8f, -240).Meant()),
        _ => Friend("pip", x, Pose.Sing, 1),
    };

    /// <summary>
    /// The same phrases as in Look, now in action. V8 spreads these nodes into the right choice's
    /// answer, and Large draws them again around x = 0, which is why this gives a list and not one
    /// node. Moves takes a place on the stage and not a distance, so its target must contain x as
    /// well: the shell starts at x + 130, 230 and drops to x + 130, -100 into the box.
    /// </summary>
    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "hobby" => [Friend("jun", x, Pose.Cheer, 1), Pic("⚽", x, 240, 170).Floating().Bobs(0, 60, .1f), Pic("📖", x - 190, -290, 170), Pic("🎨", x + 190, -280, 180), Pic("❤️", x + 190, 200, 170).Floating().Comes(.3f)],
        "take photos" => [Friend("panda", x, Pose.TakeAPhoto, .95f), Pic("✨", x - 250, 130, 230).Floating().Comes(.1f).Leaves(.5f).Comes(.8f)],
        "bake" => [Pic("oven", x + 130, -170, 350), Friend("bear", x - 100, Pose.Hold, .85f, holds: "🎂").Feels(Feeling.Proud)],
        "collect shells" => [Friend("snail", x - 110, Pose.Laugh, 1), Pic("🐚", x + 130, 230, 150).Floating().Moves(x + 130, -100, .1f, .5f), Pic("open-box", x + 130, -230, 250)],
        "gardening" => [Friend("mouse", x + 90, Pose.Water, 1.05f), Pic("🌹", x - 170, -170, 340)],
        "magic trick" => [Friend("zarir", x, Pose.Cheer, .95f), Pic("💐", x + 170, 130, 230).Floating().Comes(.1f), Pic("🪙", x - 130, 120, 110).Floating()],
        "paint" => [Friend("rabbit", x, Pose.Paint, .85f), Pic("🌈", x - 210, 150, 300).Floating().Comes(.1f)],
        "read" => [Friend("owl", x, Pose.Read, .95f).Feels(Feeling.Asleep), Pic("💤", x + 140, 200, 200).Floating()],
        "swim" => [Oval(x, -270, 540, 170, "#8AD9FC", "#3D9BE0"), Friend("fox", x, Pose.Swim, .8f, -240).Meant().Bobs(0, 40, .1f), Pic("🐸", x + 190, -150, 150).Floating().Bobs(0, 60, .3f)],
        _ => [Friend("pip", x, Pose.Sing, 1).Bobs(0, 50, .1f), Pic("🎶", x + 170, 190, 230).Floating()],
    };

    // Whatever somebody's hobby is, Rabbit is in it.
    public Node V2()
    {
        // Starts at y and rises by 40, so Rabbit(130, -190, .95f) ends at -150. The target is
        // built from the same x and y, so a caller gives only the starting place.
        static Node Rabbit(float x, float y, float size = 1) => Friend("rabbit", x, Pose.Cheer, size, y).Meant().Moves(x, y + 40, .1f, .4f);
        // Each picture is a function of done: with false it gives the riddle, with true the
        // surprise that belongs to the reply. Both must fit the same place, as the backdrop is
        // given only once. A list may hold null where nothing is shown yet, like the flowers of
        // the magic trick. The wrong words stand in one string with a comma between them. In the
        // garden seven clods start at (200, -280) and fly apart in three heights: clod 4 goes to x
        // = -130 + 4 * 110 = 310 and y = 130 + 1 * 90 = 220.
        return MissingWords.Ask(new NamedHere(), Place.Playground,
            new("Smile! Click! Panda likes to …", "take photos", "bake, gardening", "Click! But who is that?", new(Place.Garden), done =>
            [
                Friend("panda", -520, done ? Pose.Point : Pose.TakeAPhoto, 1.1f).FacingRight(),
                done ? AsOne(Box(160, 40, 560, 640, 24, "#FFFFFF", "#EFE6D6"),
                    Group("photo", 160, 70, 490, 510, new Mask { Radius = 14 }, Box(0, 0, 490, 510, 0, "#BFE9FF", "#8FD3F5"),
                        Friend("rabbit", 0, Pose.Ears, 1.5f, -560).Feels(Feeling.Laughs))) : Pic("🦋", 160, 60, 300).Floating().Bobs(0, 50, .2f),
            ]),
            new("Flour, eggs and a hot oven. Bear likes to …", "bake", "take photos, collect shells", "Oh! This cake has ears.", new(Place.Kitchen), done =>
            [
                Friend("bear", -560, done ? Pose.Shoulders : Pose.Hold, 1.05f, holds: done ? null : "dough", wears: "cooks-hat"),
                done ? AsOne(Rabbit(130, -190, .95f), Pic("🎂", 130, -130, 560)) : Pic("oven", 130, -80, 540),
            ]),
            new("Snail walks along the beach and looks down. She likes to …", "collect shells", "bake, gardening", "The biggest shell says hello!", new(Place.Beach), done =>
            [
                Friend("snail", -520, done ? Pose.Laugh : Pose.Run, 1.5f).FacingRight(),
                done ? AsOne(Rabbit(90, -260), Pic("🐚", 130, -160, 560)) : AsOne(Pic("🐚", 130, -250, 230), Pic("🐚", 380, -270, 170), Pic("🐚", -110, -290, 150)),
            ]),
            new("Dirty hands and red tomatoes. Mouse's hobby is …", "gardening", "bake, magic trick", "Pull, Mouse! That isn't a carrot.", new(Place.Garden), done =>
            [
                done ? AsOne(Rabbit(200, -420, 1.1f),
                    AsOne(Enumerable.Range(0, 7).Select(i => Oval(200, -280, 70, 56, "#9A6A42", "#6B4632").Moves(-130 + i * 110, 130 + i % 3 * 90, .1f, .5f)))) : AsOne(Pic("🌿", 200, -110, 480).Floating(),
                        Pic("🍅", 90, -60, 140).Floating(), Pic("🍅", 300, -20, 150).Floating(), Pic("🍅", 210, -170, 140).Floating()),
                Oval(200, -330, 680, 250, "#9A6A42", "#6B4632"),
                done ? Friend("mouse", -430, Pose.Pull, 1.4f).AtIt().FacingRight() : Friend("mouse", -430, Pose.Water, 1.4f).FacingRight(),
            ]),
            new("Abracadabra! What comes out of the hat? It's a …", "magic trick", "hobby, gardening", "Flowers! And where is Rabbit?", new(Place.Theatre), done =>
            [
                done ? AsOne(Friend("rabbit", -330, Pose.Hush, .95f), Friend("zarir", -560, Pose.Shoulders, 1.05f)) : Friend("zarir", -520, Pose.Cheer, 1.1f),
                done ? Pic("💐", 180, 90, 460).Floating().Comes(.1f) : null,
                Hat(180, -210, 500),
            ]),
            new("I love it! I do it every day. It's my …", "hobby", "magic trick, bake", "Rabbit's hobby is hide-and-seek!", new(Place.Playground), done => done
                ? [Friend("panda", -640, Pose.Laugh, 1), Friend("rabbit", -100, Pose.Cheer, 1.25f).Bobs(0, 60, .2f), Friend("bear", 460, Pose.Laugh, 1.05f)]
                : [Friend("rabbit", -60, Pose.Hush, 1.3f).Feels(Feeling.Happy), Pic("scenery/bush", 60, -260, 760)]));
    }

    // Three photos hang there, each hobby in its own place. The right one fills the stage, and goes on.
    public Node V4()
    {
        // The phrase is both the name of the spot and the key for InItsPlace. There "hobby" has no
        // case of its own and relies on the default.
        static Node Photographed(string what, float x)
        {
            // These sizes belong to the step of 625 in Asked. With its frame a photo is 570 + 34 =
            // 604 wide, which leaves 21 between neighbours; a width above 591 would make the
            // frames overlap.
            const float y = 25, width = 570, height = 730;
            // The frame comes first so that the photo lies on it, and 17 of white show on each
            // side. What is inside a spot takes stage positions, so x and y are given again and
            // not 0, 0.
            return Spot(what, x, y, width, height, AsOne(Box(x, y, width + 34, height + 34, 40, Color.White).Shaded(8), Photo(InItsPlace(what), x, y, width, height)));
        }
        // The index puts the three photos at -625, 0 and 625; a fourth would land at 1250, out of
        // the row. The answer must be one of the three phrases, letter for letter. The choices are
        // params and so stand last in a call, after the closing scene.
        static QuestionPage Asked(Place place, string line, string answer, string reply, Node then, params string[] three) => new QuestionPage(line, answer,
            Page(new Backdrop(place) { IsCalm = true }, three.Select((what, i) => Photographed(what, (i - 1) * 625))), reply).Then(then);
        // Gives the pair that LooksFirst takes: the spoken lines with their speaker, here a single
        // line by the snail, and the scene that goes with them.
        static ((string, string)[], Node) Told(string line, Place place, params Node[] with) => ([("snail", line)], View(new(place), 1.4f, 0, 40, with));
        // Six phrases are asked once each, and the scenes in LooksFirst tell of them in the same
        // order, so a change to one list should be made in the other. The right photo is twice on
        // the left, twice in the middle and twice on the right, so its place gives nothing away.
        // No question's line contains its own answer.
        return AskOnPages(new LookThenTap(), Place.Park, "snail",
            Asked(Place.Park, "Look at the bird! Shh … click! What do I do?", "take photos", "Now the bird takes a photo of Panda!",
                View(new(Place.Garden), 1.8f, 200, 100, Friend("panda", -260, Pose.Ask, 1.45f, -430).Feels(Feeling.Surprised),
                    Pic("🐦", 470, 90, 520).Floating(), Pic("📷", 330, -130, 380).Floating().Trembles(.3f), Pic("✨", 60, 130, 300).Floating().Comes(.5f)),
                "bake", "take photos", "gardening"),
            Asked(Place.LivingRoom, "The oven is hot, and the cake goes in.", "bake", "Now we wait and smell.",
                View(new(Place.Kitchen), 1.6f, -200, 60, Pic("oven", 60, -60, 720), Friend("bear", -580, Pose.Nose, 1.3f, -430).FacingRight().Feels(Feeling.Hungry),
                    Friend("rabbit", 660, Pose.Nose, 1.2f, -430).Feels(Feeling.Hungry), Pic("💨", 60, 370, 260).Floating().Comes(.3f)),
                "bake", "collect shells", "magic trick"),
            Asked(Place.Sea, "We walk on the beach and look down all the time.", "collect shells", "Plop! Number one hundred.",
                View(new(Place.Beach, Mood.Evening), 1.5f, 300, 60,
                [
                    .. SideBySide(5, 230).Select(x => Pic("🐚", x, -130, 290).Floating()),
                    Friend("snail", 0, Pose.Laugh, 1.8f, -170).Meant(),
                    .. SideBySide(6, 230).Select(x => Pic("🐚", x, -250, 290)),
                    Pic("🐚", 560, 330, 230).Floating().Moves(560, -150, .2f, .6f),
                ]),
                "gardening", "take photos", "collect shells"),
            Asked(Place.Farm, "It begins with seeds and ends with soup.", "gardening", "Carrot soup for everybody!",
                View(new(Place.Garden, Mood.Evening), 1.6f, -200, 60, Friend("rabbit", -600, Pose.Cheer, 1.15f, -420), Pic("🍲", 20, -130, 720),
                    Pic("🥕", -90, 170, 300).Turned(-30).Floating(), Pic("🥕", 130, 180, 300).Turned(25).Floating(), Friend("mouse", 640, Pose.Hold, 1.8f, -430, "🥄")),
                "magic trick", "gardening", "bake"),
            Asked(Place.Museum, "Nobody knows how he does it.", "magic trick", "Flowers! And why has the hat got feet?",
                View(new(Place.Theatre), 1.5f, 0, 60, Friend("zarir", -420, Pose.Hold, 1.45f, -430, "💐").Feels(Feeling.Surprised).Looks(8),
                    AsOne(Friend("rabbit", 0, Pose.Stand, 1.3f, -400), Hat(0, -20, 620)).At(420, 0).Moves(560, 0, .2f, 2).Wobbles(4, .2f).Wobbles(4, 1.2f)),
                "magic trick", "take photos", "gardening"),
            Asked(Place.SchoolYard, "Painting, football, reading: what is each of them?", "hobby", "You can have one, or three.",
                View(new(Place.Playground), 1.6f, 200, 60, Friend("jun", 0, Pose.Cheer, 1.5f, -430).Feels(Feeling.Laughs),
                    Pic("⚽", -480, 150, 330).Floating().Bobs(0, 120, .1f), Pic("📖", 0, 400, 250).Floating(), Pic("🎨", 480, 150, 330).Floating().Bobs(0, 120, .5f)),
                "bake", "collect shells", "hobby"))
            .LooksFirst(
                Told("Stand still and smile!", Place.Garden, Friend("panda", -330, Pose.TakeAPhoto, 1.2f), Friend("rabbit", 400, Pose.Cheer, 1)),
                Told("When we bake, the whole house smells of apples.", Place.Kitchen, Pic("oven", 360, -80, 540), Friend("bear", -330, Pose.Hold, 1.15f, holds: "🥧"), Pic("🍎", 0, -265, 190), Pic("🍏", -30, -310, 170), Pic("💨", 330, 290, 260).Floating()),
                Told("We collect shells every summer, and the box gets heavy.", Place.Beach, Pic("open-box", -230, -110, 520), Pic("🐚", -310, 100, 190).Floating(),
                    Pic("🐚", -160, 110, 190).Floating(), Friend("rabbit", 400, Pose.Push, 1).AtIt().Feels(Feeling.Effort)),
                Told("Grandpa likes gardening, and he talks to his tomatoes.", Place.Garden, Friend("grandpa", -300, Pose.Whisper, 1.15f).FacingRight(), Pic("🍅", 200, -190, 300), Pic("🍅", 460, -190, 300)),
                Told("In his magic trick a card flies away.", Place.Theatre, Friend("zarir", -430, Pose.Cheer, 1.4f, -430), Pic("🃏", -100, 30, 330).Floating().Moves(500, 60, .2f, 1).Grows(2, .2f, 1).Turns(20, .2f, 1)),
                Told("You can have one hobby, or three.", Place.Park, Friend("fox", 0, Pose.Read, 1.1f), Pic("⚽", -430, -220, 270), Pic("🎨", 430, -200, 300)));
    }

    // The middle of it is seen on a photo.
    static Node InItsPlace(string what) => what switch
    {
        "take photos" => View(new(Place.Garden), 1.4f, 0, 60, Friend("panda", -90, Pose.TakeAPhoto, 1.45f, -490), Pic("🐦", 260, 330, 250).Floating()),
        "bake" => View(new(Place.Kitchen), 1.4f, 0, 60, Pic("oven", 230, -160, 500), Friend("bear", -130, Pose.Hold, 1.3f, -490, "🎂", "cooks-hat")),
        "collect shells" => View(new(Place.Beach), 1.4f, 0, 60, Friend("snail", -20, Pose.Stand, 2, -360), Pic("🐚", -250, -400, 190), Pic("🐚", 40, -430, 210), Pic("🐚", 300, -390, 190)),
        "gardening" => View(new(Place.Farm), 1.4f, 0, 60, Friend("mouse", 130, Pose.Water, 2, -470), Pic("🌱", -270, -370, 270)),
        "magic trick" => View(new(Place.Theatre), 1.4f, 0, 60, Friend("zarir", -140, Pose.Cheer, 1.4f, -470), Friend("rabbit", 220, Pose.Stand, 1, -420).Meant(), Hat(220, -290, 380)),
        _ => View(new(Place.Playground), 1.4f, 0, 60, Friend("jun", 0, Pose.Juggle, 1.25f, -470, "⚽"), Pic("📖", -290, -350, 230), Pic("🎨", 290, -350, 230)),
    };

    // At night everybody has lost something, each of them in another corner of the camp. Whatever the torch finds brings somebody into the light.
    public Node V7()
    {
        // What is inside a group is placed from the group's own middle, so the face sits at 0, 0.
        // "found" is shifted back by -x, -y and thus has its origin where the surrounding view has
        // it: for the cupcake at (530, -190) it lies at (-530, 190), and the two cancel out.
        // Things put in there can use the view's positions. The name is matched with the page's
        // answer, while the picture comes from the switch, where "top hat" is the default.
        static Node Dark(string thing, float x, float y, float size) => Group(thing, x, y, size, size,
            new Shape { Color = Color.Clear },
            RightMark(size, size),
            Group("face", 0, 0, size, size, new InTheDark(), Pic(thing switch { "camera" => "📷", "cupcake" => "🧁", "shell" => "🐚", "potted plant" => "🪴", _ => "🎩" }, 0, 0, size)),
            Later(Group("found", -x, -y, 0, 0)),
            WrongSign(size * .6f));
        // Both the search and the scene after it take their backdrop from here, so a corner stays
        // in the same night when the thing is found.
        static Backdrop Night(Place place) => new(place, Mood.Night);
        // The glow is put first so that it lies behind whoever comes. Only the shift to the side
        // differs between corners; the other view numbers are shared.
        static Node InTheLight(Place place, float aside, params IEnumerable<IPiece?> who) => View(Night(place), 1.7f, aside, 80, [Glow(0, 0, 1900), .. who]);
        // Five things and five corners: each thing is the answer once and lies among the wrong
        // ones elsewhere. A page needs exactly one Dark with the name of its answer, and its line
        // describes the thing without naming it.
        QuestionPage[] corners =
        [
            new QuestionPage("Bear baked it. It's small and sweet.", "cupcake", View(Night(Place.CampSite), 1.5f, -400, 60,
                Pic("scenery/orange tent", -520, -20, 900), Pic("campfire", 130, -220, 420),
                Dark("shell", -560, -230, 330), Dark("cupcake", 530, -190, 430), Dark("camera", -150, -280, 300)), "Small, sweet and soon gone.")
                .Then(InTheLight(Place.CampSite, 300, Pic("campfire", 520, -170, 560), Friend("bear", -200, Pose.Eat, 1.6f, -470, "🧁").Shining())),
            new QuestionPage("Rabbit sleeps in it. Shh!", "top hat", View(Night(Place.Forest), 1.6f, 300, 60,
                Glowing("🌕", 560, 300, 230), Pic("scenery/bench", 330, -180, 900),
                Dark("top hat", -470, -180, 460), Dark("potted plant", 150, 10, 330), Dark("camera", 530, -20, 290)), "There you are, Rabbit!")
                .Then(InTheLight(Place.Forest, -200, Friend("zarir", -560, Pose.Hush, 1.3f, -430).FacingRight().Shining(), Friend("rabbit", 260, Pose.Think, 1.25f, -230, wears: "nightcap").Meant().Feels(Feeling.Tired).Shining(), Hat(260, -210, 660))),
            new QuestionPage("Snail found it on the beach. The sea is in it.", "shell", View(Night(Place.River), 1.4f, -200, 60,
                Pic("scenery/rowing boat", 380, -210, 1000),
                Dark("cupcake", 190, -20, 330), Dark("top hat", 580, -20, 340), Dark("shell", -480, -200, 400)), "Listen, it whispers.")
                .Then(InTheLight(Place.River, 200, Friend("snail", -360, Pose.Stand, 2.1f, -430).Feels(Feeling.Surprised).Shining(), Pic("🐚", 420, -100, 640), Pic("🌊", 280, 330, 330).Floating().Comes(.3f))),
            new QuestionPage("Panda is looking for his third eye. Click!", "camera", View(Night(Place.Hills), 1.5f, 300, 60,
                Glowing("🌕", -360, 310, 260), Pic("scenery/blue tent", 520, -20, 900),
                Dark("potted plant", -560, -180, 420), Dark("camera", -60, -230, 380), Dark("cupcake", 540, -220, 330)), "Click! A photo of the night.")
                .Then(InTheLight(Place.Hills, -300, Friend("panda", -330, Pose.TakeAPhoto, 1.6f, -470).FacingRight().Shining(), Glowing("🌝", 480, 130, 560), Pic("✨", 60, 240, 260).Floating().Comes(.3f))),
            new QuestionPage("Mouse waters it every morning.", "potted plant", View(Night(Place.Garden), 1.5f, -300, 60,
                Table(-300, -390, 900, 250, "#8FB8FF"), Pic("scenery/street lamp", 820, 30, 950),
                Dark("camera", -540, -20, 310), Dark("shell", -130, -20, 320), Dark("potted plant", 470, -190, 420)), "It's growing in the dark!")
                .Then(InTheLight(Place.Garden, 300, Friend("mouse", -430, Pose.PointUp, 2, -430).FacingRight().Feels(Feeling.Surprised).Shining(), AsOne(Pic("🪴", 0, 200, 400)).At(330, -380).Grows(2.1f, .2f, 1.4f))),
        ];
        // The part gets its two helpers as ready nodes, and the same two are added to the scene
        // below. The torch's group has no size, and its picture is set off by 115 to the right and
        // down. Being 190 wide, the picture begins 20 away from the group's point, so that point
        // stays uncovered at its upper left.
        var part = new ScratchPart
        {
            wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake())),
            scratch = Group("torch", 740, -160, 0, 0, Pic("🔦", 115, -115, 190)),
        };
        // The torch lies above the pages, so it must let touches through to the things under it.
        part.scratch.Touchable = false;
        // The pages are handed over as a function, so they are made when By calls it, and not
        // before the part is filled in.
        var search = By(part, () => AskOnPages(Place.CampSite, "mouse", corners));
        // So far only the part knows this node. Added to the whole search and not to one page, it
        // serves all five corners.
        search.Add(part.wrong);
        // Added last, so the torch lies over the pages and over the sign for a mistake.
        search.Add(part.scratch);
        return search;
    }

    /// <summary>
    /// The order of the rows counts: a row's index sets the length of the scarf, the view and the
    /// time of day. Each answer must stand among its own three phrases, otherwise no choice would
    /// make the scarf longer. The phrases also need their cases in Look and Plays, except "sing",
    /// which uses the default.
    /// </summary>
    public Node V8()
    {
        (string Line, string Answer, Place Place, string[] Three)[] asked =
        [
            ("Smile, please!", "take photos", Place.Park, ["read", "take photos", "gardening"]),
            ("Your coin is behind my ear!", "magic trick", Place.Theatre, ["magic trick", "read", "bake"]),
            ("We need a brush and a lot of blue.", "paint", Place.Classroom, ["sing", "collect shells", "paint"]),
            ("Take a spade and plant a rose.", "gardening", Place.Garden, ["take photos", "gardening", "read"]),
            ("La, la, la! Again, and louder!", "sing", Place.SchoolYard, ["sing", "bake", "magic trick"]),
            ("Flour on the nose, a cake in the oven.", "bake", Place.Kitchen, ["paint", "gardening", "bake"]),
            ("One more page, and then I must sleep.", "read", Place.Library, ["sing", "read", "take photos"]),
            ("After the wave there are new ones in the sand.", "collect shells", Place.Sea, ["collect shells", "sing", "paint"]),
            ("Up and down in the water, like a frog.", "swim", Place.Beach, ["magic trick", "gardening", "swim"]),
            ("What is the word for things that we do for fun?", "hobby", Place.Playground, ["hobby", "bake", "sing"]),
        ];
        // Question i starts with i pieces and ends with i + 1, so the ten rows use up the whole
        // way. The closing scene then draws Scarf(10), the same length that the last right answer
        // has reached, with Rabbit beside its last point.
        var quiz = AskOnPages(Place.Theatre, "zarir", [.. asked.Select((a, i) =>
        {
            // Kept in a variable because the very same node is shown on the page and named in
            // Instead as the one to be replaced. A second call of Scarf(i) would make another
            // node, and the short scarf on the page would not be meant by it.
            var scarf = Scarf(i);
            // Zip stops at the shorter list, so a fourth phrase would be dropped without a word.
            // The places start at -270 to leave the left side to the hat. Only the right choice
            // carries the longer scarf and its Plays; the others get an empty list. The remainders
            // bring variety: for i = 4 the view has 1.2 + 1 * .12 = 1.32 and no shift, and the
            // scene after it is in the evening with the friend at -150. "swim" has a closing scene
            // of its own.
            return new QuestionPage(a.Line, a.Answer, View(new(a.Place), 1.2f + i % 3 * .12f, i % 2 * 100, 40,
            [
                scarf,
                .. a.Three.Zip(new float[] { -270, 230, 720 }, (what, x) => Spot(what, x, -90, 470, 520, Look(what, x), what == a.Answer ? [new Instead { of = scarf }, Scarf(i + 1, grows: true), .. Plays(what, x)] : [])),
            ])).Then(a.Answer == "swim" ? LikeAFrog() : View(new(a.Place, i % 3 == 1 ? Mood.Evening : Mood.Day), 1.7f, i % 2 * 200 - 100, 60, Large(a.Answer, a.Answer is "collect shells" or "gardening" ? 1.85f : 1.45f).At(i % 2 * 300 - 150, 0)));
        })]);
        // Who hangs at its other end?
        return WithCounter(quiz, View(new(Place.Theatre), 1.2f, 0, 40, Scarf(10), Friend("rabbit", 640, Pose.Cheer, 1.1f, -330).Bobs(0, 40, .3f), Friend("zarir", -260, Pose.Pull, 1.15f).AtIt().FacingRight().Feels(Feeling.Surprised)))
            .Ends("rabbit", "Surprise! I'm at the other end.");
    }

    /// <summary>
    /// Sizing works from the middle, so a bigger picture would sink through the ground. The shift
    /// makes up for it: whatever stands at -330 ends at -358 at every size. With 1.45 it goes to
    /// -478.5, and the shift of 120.5 brings it back to -358; with 1.85 it is -610.5 and 252.5. The
    /// outer AsOne is needed because V8 calls At on the result, which would otherwise overwrite
    /// this height with 0.
    /// </summary>
    static Node Large(string what, float size) => AsOne(AsOne(Plays(what, 0)).Sized(size).At(0, size * 330 - 358));

    // He gives one a lift.
    static Node LikeAFrog() => View(new(Place.Sea), 1.5f, 0, 60,
        Friend("fox", -60, Pose.Swim, 1.7f, -250).Meant().Bobs(0, 40, .1f), Pic("🐸", -330, 170, 300).Floating().Bobs(0, 40, .1f),
        Flat("wave", 0, -420, 1990, 420, "#4FB4E8", 0));
}
