/*
 * Builds the quizzes, the bedtime talk and the song of a camping night as pages of pictures. A
 * string such as "torch" names a card, is compared with the answer and picks its drawing in Look,
 * where mostly a friend carries the thing. In V4 and V8 a local or shared Asked puts such cards
 * over a backdrop and adds a whole second picture with Then for the reply, while V7 hides its
 * things as shadows in tents and gives the right tent its picture directly. V5 and V6 need no
 * answers and pair each line with a scene. Question numbers choose place, hour and carrier, so
 * they matter beyond the order.
 */
namespace Kestova.Camps;

// Whoever hears the owl jumps into Bear's sleeping bag, until there are ten in it.
public sealed partial class C7_L11
{
    /// <summary>Small and bright, they fly up into the dark.</summary>
    static Node Sparks(float x, float y, float size) => AsOne(Enumerable.Range(0, 14).Select(i =>
    {
        // The sine throws the sparks to both sides, further out the higher they are, while they
        // shrink. With size 100, spark 0 is 12 to the right, 50 below y and 13 wide; spark 13 is
        // 30 to the right, 47.5 above and 6.5 wide. The width would reach zero at i = 26, so the
        // count must stay below that.
        var (left, up, wide) = (x + MathF.Sin(i * 2.4f + 1) * (14 + i * 2.2f) * size / 100, y + (i * 7.5f - 50) * size / 100, size * (.13f - i * .005f));
        // Three ovals on one middle, listed from the widest to the narrowest, make a glow around a
        // bright core. The delay grows by .15 with each spark, so the lowest rises first and the
        // top one follows at 1.95.
        return AsOne(Oval(left, up, wide * 2, wide * 2, "#FF7A2B38"), Oval(left, up, wide * 1.3f, wide * 1.3f, "#FFB34A80"), Oval(left, up, wide * .7f, wide * .7f, "#FFF6C8")).Bobs(0, 60, i * .15f, .5f);
    }));

    // Whoever has it holds it, and each is as large as a third of the stage.
    static Node Look(string what, float x, int i) => what switch
    {
        "campfire" => AsOne(Pic("soft light", x, -100, 1100).Lit("#FF9A3C"), Campfire(x, 600)),
        "sausage" => Has("fox", x, Sausage),
        "burnt" => Has("fox", x, BurntSausage),
        "marshmallow" => Has(One(i, "bear", "grandpa", "grandma", "rabbit"), x, Marshmallow),
        "torch" => Has(One(i, "pip", "jun", "owl"), x, Lies("🔦")),
        "rope" => Has("mei", x, "🪢"),
        "wood" => Has(One(i, "bear", "panda", "panda", "dad"), x, "🪵"),
        "noise" => AsOne(InTheDark("bush", x, -90, 640).Wobbles(4, .2f).Wobbles(4, .9f), Crack(x, 260, 1.1f)),
        "spark" => AsOne(Campfire(x, 300), Sparks(x, 90, 520)),
        "shooting star" => Pic(Star, x, 160, 620),
        _ => AsOne(Pic("⛺", x, -30, 660), AsOne(SideBySide(4, 100).Select(at => Pic("👟", x + at - 20, -300, 130)))),
    };

    /// <summary>
    /// Picks a carrier by question number, the same one each time for the same number. The number
    /// is cut to 0 to 3 first, so of three names the first comes up twice in four: 0, 1, 2, 3 give
    /// pip, jun, owl, pip. A fifth name would never be chosen, and an empty list would divide by
    /// zero.
    /// </summary>
    static string One(int i, params string[] of) => of[i % 4 % of.Length];

    /// <summary>
    /// One pose, size and height for all carriers, so that the cards of a page match and differ
    /// only in who and what.
    /// </summary>
    static Node Has(string who, float x, Sprite thing) => Friend(who, x, Pose.Carry, 1.3f, -390, thing);

    /// <summary>
    /// Night takes the number modulo five, so V8 with its ten questions visits each place twice,
    /// and V7, which passes 0, 2, 4, 6 and 8, visits each once.
    /// </summary>
    static readonly Place[] outside = [Place.CampSite, Place.Forest, Place.River, Place.Mountains, Place.Beach];

    // A long quiz lasts until the morning.
    static Node Night(int i, params IEnumerable<IPiece?> with) => View(new(outside[i % outside.Length], i > 8 ? Mood.Day : i > 5 ? Mood.Evening : Mood.Night), 1.2f + i % 3 * .12f, i % 3 * 90 - 90, 40, with);

    /// <summary>
    /// A page of V8. The cards only carry the name; the reaction is the whole picture in then, so
    /// their own lists stay empty. The number goes to Night for the backdrop and to Look for the
    /// carrier.
    /// </summary>
    static QuestionPage Asked(int i, string line, string answer, string reply, string[] things, Node then)
    {
        // Four are a little smaller.
        var (size, step) = things.Length == 3 ? (1, 620) : (.8f, 465);
        // "burnt" is only a way of drawing: its card is named "sausage", so that it can match that
        // answer, and a page should not hold both. Everything shrinks towards the ground: at .8 a
        // thing drawn at Ground comes to Ground * .8 + Ground * .2 and still stands there. Look
        // gets 0 because At moves it to x after the scaling. Four cards are 448 wide at steps of
        // 465, three are 560 at steps of 620, so neighbours don't overlap.
        return new QuestionPage(line, answer,
            Night(i, things.Zip(SideBySide(things.Length, step), (what, x) => Spot(what == "burnt" ? "sausage" : what, x, Ground + (-60 - Ground) * size, 560 * size, 640 * size,
                AsOne(Look(what, 0, i)).Sized(size).At(x, Ground * (1 - size)), []))).Bare(Furnishing.Fire), reply).Then(then);
    }

    /// <summary>
    /// The two small bubbles lead down to the left, so the sleeper must lie on that side. They move
    /// out with the size but don't grow with it. The dreamt thing is not moved here: the caller has
    /// to place it at the same x and y, as V4 does with 360 and 150.
    /// </summary>
    static Node Dream(float x, float y, float size, Node of) => AsOne(Oval(x, y, size * 1.3f, size, Color.White, "#DDE5F3"), Oval(x - size * .62f, y - size * .5f, 110, 90, Color.White), Oval(x - size * .76f, y - size * .66f, 60, 50, Color.White), of);

    // The animals of the forest camp, too.
    public Node V4()
    {
        // Inside V4 this hides the class's own Asked. Each page brings its own place and hour
        // instead of a number, and names who holds the sausage (eats) and the marshmallow (sweet).
        // The pages pass these names just where such a card is among the three, so adding one of
        // those cards means adding its holder. Other things come from Look with number 0, at full
        // size and directly at x.
        static QuestionPage Asked(string line, string answer, string reply, Place place, Mood hour, string[] three, Node then, string eats = "", string sweet = "") => new QuestionPage(line, answer,
            View(place, hour, 1.3f, 0, 50, three.Zip(SideBySide(3, 620), (what, x) => Spot(what, x, -60, 560, 640, what switch
            {
                "sausage" => Friend(eats, x, Pose.Hold, 1.6f, -370, "sausage"),
                "marshmallow" => Friend(sweet, x, Pose.Hold, 1.6f, -370, Marshmallow),
                _ => Look(what, x, 0),
            }, []))).Bare(Furnishing.Fire).Stays(), reply).Then(then);
        // Some reply pictures are small curves. The sparks climb as 40 + 30i - 1.4i², from (-300,
        // 40) to about (196, 190), growing from 26 to 66, and come one by one until .9; the star
        // at (300, 200) appears at 1 as the end of that trail. The eight marshmallows follow a
        // sine over the hedgehog's back, with every second one 80 lower.
        return AskOnPages(Place.CampSite, "owl",
            Asked("It's long and brown, and it hisses on the fire.", "sausage", "Grandpa's dog is dreaming of this sausage.", Place.River, Mood.Evening, ["marshmallow", "sausage", "campfire"],
                Close(Place.LivingRoom, Mood.Night, Friend("🐕", -380, Pose.Sleep, 1.7f), Dream(360, 150, 560, Pic("sausage", 360, 150, 560).Wobbles(6, .3f))), "🐿️", "🦡"),
            Asked("Listen! Crack, hoo! What can you hear?", "noise", "What a noise! The hedgehog is snoring.", Place.Forest, Mood.Night, ["noise", "sausage", "shooting star"],
                Close(Place.Forest, Mood.Night, Friend("fox", -560, Pose.Ears, 1.3f).Feels(Feeling.Tired), Friend("🦔", 280, Pose.Sleep, 1.9f), Pic("💤", 560, 240, 300).Bobs(0, 40, .2f)), "🦌"),
            Asked("Brr! It's hot and bright, and it keeps us warm.", "campfire", "Careful, Snowman! Not so close!", Place.Snow, Mood.Evening | Mood.Snow, ["sausage", "marshmallow", "campfire"],
                View(Place.Snow, Mood.Evening | Mood.Snow, 1.45f, 0, 60, Campfire(-430, 560), Pic("⛄", 130, -10, 620), Pic("💦", 420, 130, 200).Comes(.4f), Friend("🐧", 660, Pose.Wave, 1.2f)), "🐾🐺", "🐧"),
            Asked("Tiny lights are jumping out of the fire. What are they?", "spark", "Sparks! One of them is a star now.", Place.Beach, Mood.Night, ["marshmallow", "sausage", "spark"],
                Close(Place.Mountains, Mood.Night, Campfire(-330, 560),
                    AsOne(Enumerable.Range(0, 9).Select(i => Oval(-300 + i * 62, 40 + i * 30 - i * i * 1.4f, 26 + i * 5, 26 + i * 5, "#FFC24A", "#FF8A2B").Comes(.1f + i * .1f))),
                    Pic("⭐", 300, 200, 430).Comes(1), Friend("pip", 640, Pose.PointUp, 1)), "🦭", "🐢"),
            Asked("It's flying across the sky. Quick, make a wish!", "shooting star", "<by=panda>My wish is a secret.", Place.Hills, Mood.Night, ["shooting star", "marshmallow", "campfire"],
                Close(Place.Beach, Mood.Night, Pic(Star, 800, 420, 460).Moves(430, 230, .1f, 1), Friend("panda", -260, Pose.Hush, 1.5f)), sweet: "🐑"),
            Asked("It's white and sweet, and it sticks to everybody.", "marshmallow", "Hedgehog is rolling home with all the marshmallows!", Place.Meadow, Mood.Day, ["campfire", "marshmallow", "sausage"],
                Close(Place.Meadow, Friend("🦔", 0, Pose.Lie, 2.1f).Feels(Feeling.Happy), AsOne(Enumerable.Range(0, 8).Select(i => Pic(Soft, -60 + i * 62, 30 + MathF.Sin(i * .5f) * 120 - i % 2 * 80, 120).Comes(.1f + i * .08f)))), "🐿️", "🦔"));
    }

    /// <summary>
    /// Each entry is a speaker, a line and the scene for it, after an opening picture without
    /// words. The children wear pyjamas in all their scenes, which has to be asked for each time a
    /// friend is made, so a new scene needs it too.
    /// </summary>
    public Node V5()
    {
        // Place, hour and height are fixed here, so the scenes stay in one room and the camera
        // only zooms and shifts.
        static Node Room(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, zoom, x, 40, with).Bare(Furnishing.Bed);
        // The middle is raised by half the size above -355, so wardrobes of 900 and 980 stand on
        // the same floor line.
        static Node Closet(string how, float x, float size = 900) => Pic($"{how}-wardrobe", x, -355 + size / 2, size);
        // The clue in the third line, a snore and a puff of wind at the wardrobe, is solved by the
        // swap at 2: shut leaves as full comes, at one place and in one size. If only one of the
        // two is moved or timed anew, there are two wardrobes or none for a while.
        return TalkInPictures(
            View(Place.LivingRoom, Mood.Night, 1.2f, 0, 40, Friend("grandma", -160, Pose.SleepInBed, 1.3f), Pic("💤", 260, 290, 230)),
            ("jun scared", "Mei! Listen! What's that noise?", Room(1.2f, 0, Friend("mei", -600, Pose.SleepInBed, 1).Wears(Clothes.Pyjamas), Friend("jun", -60, Pose.Listen, 1.1f).Wears(Clothes.Pyjamas).FacingRight(), Closet("shut", 580).Wobbles(3, .3f))),
            ("mei tired", "It's only the wind, Jun.", Room(1.6f, -200, Friend("mei", 0, Pose.SleepInBed, 1.6f).Wears(Clothes.Pyjamas).Feels(Feeling.Tired))),
            ("jun", "The wind doesn't say \"Rrrr-pff\".", Room(1.5f, 200, Friend("jun", -530, Pose.Point, 1.15f).Wears(Clothes.Pyjamas).FacingRight(), Closet("shut", 330, 980).Wobbles(5, .2f).Wobbles(5, 1.2f), Pic("💨", -130, 60, 230))),
            ("mei", "Then it's a train.", Room(1.5f, -100, Friend("mei", -500, Pose.Think, 1.2f).Wears(Clothes.Pyjamas), Oval(330, 130, 900, 620, Color.White, "#DDE5F3"), Oval(-110, -60, 100, 84, Color.White), Pic("🚂", 330, 130, 560))),
            ("jun laughs", "A train in our wardrobe?", Room(1.4f, 100, Friend("jun", -430, Pose.Laugh, 1.2f).Wears(Clothes.Pyjamas), Closet("shut", 400).Wobbles(4, .2f))),
            ("mei", "One … two … three!", Room(1.3f, 0, Friend("jun", -730, Pose.Eyes, 1).Wears(Clothes.Pyjamas), Friend("mei", -330, Pose.Point, 1.1f).Wears(Clothes.Pyjamas).FacingRight(), Closet("shut", 330, 980).Leaves(2), Closet("full", 330, 980).Comes(2))),
            ("grandpa", "Shh! We're playing hide and seek.", Room(1.8f, 200, Pic("talking-wardrobe", 0, -190, 1500))),
            ("grandpa", "Is Grandma still looking for me?", Room(1.3f, 100, Closet("empty", 560), Friend("grandpa", 60, Pose.Whisper, 1.15f), Friend("mei", -400, Pose.Laugh, 1.05f).Wears(Clothes.Pyjamas), Friend("jun", -740, Pose.Laugh, 1).Wears(Clothes.Pyjamas))));
    }

    /// <summary>
    /// Six lines, each with the picture that goes with it. In the second, three sausages sit 190
    /// apart on the fork, at 230, 40 and -150, and wobble one after another. In the fourth, the
    /// marshmallow, its face and its nightcap are drawn together and then scaled and moved as one:
    /// its middle at (120, 210) comes to 120 * 1.5 - 20 = 160 and 210 * 1.5 - 190 = 125, straight
    /// above the middle of the tree. Changing one of these parts alone would pull the face apart.
    /// </summary>
    public Node V6() => Song("fox,panda", "picnic",
        ("Don't run near the campfire, sit down with me,",
            AtNight(Log(-480, 700), Friend("panda", -560, Pose.Sit, 1.5f, -460), Campfire(60, 560), Friend("fox", 1000, Pose.Run, 1.3f, -440).Walks(620, .3f))),
        ("One sausage for Fox, and for Bear there are three!",
            AtNight(Place.River,
                Friend("fox", -560, Pose.Hold, 1.35f, -440, Sausage), Friend("bear", 30, Pose.Clap, 1.45f, -450).Feels(Feeling.Yummy),
                Flat("fork", 620, -30, 34, 760, "#A9704A", 14), AsOne(Enumerable.Range(0, 3).Select(i => Pic("sausage", 620, 230 - i * 190, 420).Wobbles(6, .2f + i * .3f))))),
        ("Listen, oh listen! What noise can it be?",
            AtNight(Place.Forest, Friend("panda", -560, Pose.Listen, 1.35f, -440).FacingRight(), Friend("bear", -60, Pose.Listen, 1.4f, -450).FacingRight(), InTheDark("bush", 600, -90, 700).Wobbles(4, .3f).Wobbles(4, 1.2f), AsOne(Eyes(600, -40, .8f)))),
        ("A marshmallow snores in the top of a tree!",
            AtNight(Place.Meadow,
                Pic("🌳", 160, 20, 960),
                AsOne(
                    Pic(Marshmallow, 120, 210, 330).Bobs(0, 20, .3f, 1),
                    Stroke("M 0 0 Q 22 24 44 0", 9, Color.Ink, Color.Ink).At(70, 220), Stroke("M 0 0 Q 22 24 44 0", 9, Color.Ink, Color.Ink).At(170, 220), Oval(120, 180, 40, 30, "#F06A7E"),
                    Pic("nightcap", 130, 370, 210)).Sized(1.5f).At(-20, -190),
                Pic("💤", 600, 330, 260),
                Friend("fox", -600, Pose.PointUp, 1.4f, -450).FacingRight())),
        ("Fly, little spark, fly away from the wood,",
            AtNight(Campfire(-330, 640), Pic("✨", -330, 100, 260).Moves(260, 330, .3f, 2.4f), Friend("pip", 430, Pose.Wave, 1.6f, -460))),
        ("And say to the shooting stars: camping is good!",
            AtNight(Place.Beach,
                Pic(Star, -560, 500, 330).Moves(-280, 370, .2f, 1.2f), Pic(Star, 30, 500, 330).Moves(290, 370, .4f, 1.2f),
                Friend("fox", -560, Pose.Dance, 1.1f, -430), Friend("bear", 0, Pose.Dance, 1.1f, -430), Friend("panda", 560, Pose.Dance, 1.1f, -430))));

    // In the lit tents one sees what is in them, but only as a shadow. Then it comes out.
    public Node V7()
    {
        (string Line, string Answer, string Reply, string[] Three, Node Then)[] asked =
        [
            ("It's hot, and it dances without feet.", "campfire", "The campfire! Dance with it.", ["owl", "sausage", "campfire"],
                Night(0, Campfire(0, 620).Wobbles(4, .2f).Wobbles(4, 1.2f), Friend("fox", -560, Pose.Dance, 1.1f), Friend("bear", 560, Pose.Dance, 1.1f))),
            // A burnt one draws as well as a pencil.
            ("Bear eats three of them, with mustard.", "sausage", "A sausage! And a black one can draw, too.", ["sausage", "marshmallow", "campfire"],
                Night(1, Friend("fox", -430, Pose.Point, 1.2f).FacingRight(), Box(330, 20, 760, 700, 24, "#FFFDF4", "#EFE6D0"),
                    Stroke("M 0 200 L 0 90 L 90 0 L 180 90 L 180 200 Z", 20, Color.Ink, Color.Ink).Sized(1.7f).At(180, 150),
                    InTheDark("sausage", 60, -60, 330).Wobbles(8, .1f))),
            ("It's white, sweet and soft, like a pillow.", "marshmallow", "A marshmallow. Now I can sleep well!", ["owl", "marshmallow", "shooting star"],
                Night(2, Pic(Marshmallow, 0, -150, 760), Friend("mouse", 0, Pose.Lie, 1, 90).Feels(Feeling.Asleep).Meant(), Pic("💤", 400, 300, 260))),
            ("It falls from the sky, and it's gone.", "shooting star", "A shooting star. Hold on, Panda!", ["moon", "shooting star", "owl"],
                Night(3, AsOne(Pic(Star, -60, -60, 860), Friend("panda", 124, Pose.Sit, .9f, -130).Floating().Meant().Feels(Feeling.Laughs)).At(-500, 260).Moves(0, 0, .1f, 1.2f))),
            ("Who? Who? Who is asking?", "owl", "Owl, of course! And her little cousins.", ["owl", "dog", "rabbit"],
                Night(4, Friend("owl", 0, Pose.Shrug, 1.5f), Friend("🦉", -560, Pose.Wave, 1.2f), Friend("🦉", 560, Pose.Wave, 1.2f), Text("Who?", 130, -560, 270, 460, color: "#FFC93C", weight: 800).Comes(.3f), Text("Who?", 130, 560, 270, 460, color: "#FFC93C", weight: 800).Comes(.8f))),
        ];
        // The default is the owl, the right answer of the last question. A new wrong thing without
        // a case would show an owl as well, and there two tents would look alike.
        static Sprite Inside(string what) => what switch { "campfire" => Fire, "sausage" => Sausage, "marshmallow" => Marshmallow, "shooting star" => Star, "moon" => "🌙", "dog" => "🐕", "rabbit" => "🐇", _ => "🦉" };
        // False sorts before true, so the right tent goes last and the others keep their order,
        // while x was paired before and stays. Here n is the place after the sorting: the tents
        // wobble at .3, .5 and .7, the right one last wherever it stands. The colour is looked up
        // by the place in Three instead, so sorting doesn't change it. Doubling i gives Night 0 to
        // 8, which means evening from the fourth question on.
        return AskOnPages(Place.CampSite, "mouse", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, Night(i * 2,
            a.Three.Zip(SideBySide(3, 620), (what, x) => (what, x)).OrderBy(tent => tent.what == a.Answer).Select((tent, n) =>
                Spot(tent.what, tent.x, -10, 540, 620,
                    AsOne(Tent(Strong[(i + Array.IndexOf(a.Three, tent.what)) % Strong.Length]),
                        Named("shadow", Pic(Inside(tent.what), 0, -50, 400).Lit(Color.Black.Fade(.5f))).Wobbles(5, .3f + n * .2f).Wobbles(5, 1.3f + n * .2f)).At(tent.x, -10),
                    tent.what == a.Answer ? [a.Then] : []))).Stays(), a.Reply))]);
    }

    // One that is lit from inside, with its poles and its door.
    static Node Tent(Color color) => AsOne(
        Pic("soft light", 0, 0, 620).Lit("#FFB050"),
        Cut("M -172 190 Q -150 -90 0 -186 Q 150 -90 172 190 Z", 10, color, color.Darker(.25f)),
        Cut("M -150 178 Q -128 -70 0 -156 Q 128 -70 150 178 Z", 10, "#FFF3C4", "#FFC766"),
        Stroke("M -186 196 Q -150 -100 16 -202 M 186 196 Q 150 -100 -16 -202", 7, color.Darker(.45f)),
        Stroke("M 0 150 V 184", 6, color.Darker(.3f))).Sized(1.65f);

    /// <summary>
    /// Ten questions with four cards each, so Asked draws them at .8. An answer must be the name of
    /// one of its cards, with "burnt" counting as "sausage", as in question 2.
    /// </summary>
    public Node V8()
    {
        // The numbers run on from 0 because Night reads the hour from them: night up to 5, evening
        // from 6 to 8, day at 9. Moving a question means renumbering, and its carriers may change
        // as well. In question 6 the spark's second move starts at .6, when the first is over, and
        // takes it down to the cake. In question 9 the rope's path counts y downwards while the
        // stage counts upwards, so its end at (620, -230) lies at (330, 100), just where the tent
        // flies to.
        var quiz = AskOnPages(Place.CampSite, "panda",
            Asked(0, "Owl flies through the night for this sweet thing.", "marshmallow", "Who? Who has another one?", ["campfire", "marshmallow", "rope", "torch"],
                Close(Place.Hills, Mood.Night, Pic("🌕", 330, 130, 620), Friend("owl", 600, Pose.Fly, 1.4f, -260).Moves(60, -230, .1f, 1).OnFace(Pic(Marshmallow, 0, 0, 0), .02f, .5f).Meant())),
            Asked(1, "<by=jun>Click! I can see the path again.", "torch", "<by=jun>And I can see Fox with our biscuits!", ["torch", "wood", "noise", "rope"],
                Close(Place.Forest, Mood.Night, Friend("jun", -600, Pose.Hold, 1.2f, holds: "🔦").FacingRight(), Oval(330, 0, 900, 860, "#FFF0A870"), Friend("fox", 330, Pose.Eat, 1.3f, holds: "🍪").Feels(Feeling.Surprised))),
            Asked(2, "It was long and brown. Now it's long and black!", "sausage", "Even the dog says no.", ["tent", "spark", "burnt", "wood"],
                Close(Place.CampSite, Mood.Evening, Friend("fox", -460, Pose.Shrug, 1.3f).Feels(Feeling.Shy), Pic("🍽️", 20, -290, 460), InTheDark("sausage", 20, -230, 400),
                    Pic("smoke", 40, 60, 260), Friend("🐕", 540, Pose.Sit, 1.5f).Feels(Feeling.Yucky))),
            Asked(3, "Shh! Your ears can find it, but your eyes can't.", "noise", "It's only a frog with a cold.", ["marshmallow", "noise", "campfire", "torch"],
                Close(Place.River, Mood.Night, Friend("🐸", -60, Pose.Sneeze, 1.3f).PutsOn("🧣"), Pic("💨", -520, 60, 330).Comes(.3f), Text("Crrrk!", 150, 560, 230, 560, color: "#FFC93C", weight: 800).Wobbles(8, .3f))),
            Asked(4, "Put it on the fire. It burns well.", "wood", "The fire is still hungry. Have you got a tree?", ["wood", "campfire", "torch", "tent"],
                Close(Place.CampSite, Mood.Night, Campfire(-330, 820), Friend("bear", 480, Pose.Head, .95f).Feels(Feeling.Effort), Pic("🪵", 480, 300, 430))),
            Asked(5, "Make a wish, quick!", "shooting star", "Mouse has wished for cheese.", ["tent", "noise", "shooting star", "campfire"],
                Close(Place.Mountains, Mood.Night, Pic(Star, -640, 300, 330).Moves(-300, 260, .1f, 1), Friend("mouse", -430, Pose.Cheer, 1.2f), Pic("🧀", 330, 600, 760).Floating().Moves(330, -70, .4f, .7f))),
            Asked(6, "It's tiny and hot, and it lives for one second.", "spark", "But first it lights the candles. Happy birthday, Pip!", ["torch", "spark", "marshmallow", "rope"],
                Close(Place.CampSite, Mood.Evening, Campfire(-640, 420), Pic("🎂", 0, -70, 600), Pic("✨", -600, 60, 230).Moves(-300, 390, .1f, .5f).Moves(0, 260, .6f, .5f), Friend("pip", 560, Pose.Clap, 1.3f))),
            Asked(7, "Four friends sleep in it, and the rain stays out.", "tent", "Elephant is the fifth. He's wearing it!", ["tent", "campfire", "wood", "rope"],
                Close(Place.Meadow, Mood.Rain, Friend("🐘", -60, Pose.Stand, 2.1f), Pic("⛺", -200, 270, 430).Wobbles(4, .3f), Friend("fox", 660, Pose.Laugh, 1))),
            Asked(8, "It's hot! Don't run near it.", "campfire", "Sit down, Fox! Your tail is warm enough.", ["burnt", "torch", "campfire", "rope"],
                Close(Place.Forest, Mood.Evening, Campfire(-420, 560), Friend("fox", 230, Pose.Jump, 1.15f).Feels(Feeling.Surprised), Pic("smoke", 20, -30, 260), Friend("panda", 680, Pose.Refuse, 1))),
            Asked(9, "It's windy! Tie the tent down with it.", "rope", "Too late! Now the tent is a kite.", ["marshmallow", "rope", "tent", "torch"],
                Close(Place.Hills, Mood.Day, Stroke("M 0 0 Q 330 20 620 -230", 12, "#C98E5C", "#A9704A").At(-290, -130),
                    Pic("⛺", 130, 0, 520).Floating().Moves(330, 200, .1f, 1).Turns(14, .1f, 1), Friend("mei", -480, Pose.Pull, 1.3f).FacingRight().AtIt().Feels(Feeling.Effort))));
        // Whoever has heard the owl sits in the bag, in two rows.
        return WithCounter(quiz, Night(0, Bag(-240, -50, .72f, "rabbit", "pip", "zarir", "🐸"), Bag(-240, -340, .9f, "bear", "fox", "panda", "mouse"), Friend("owl", 660, Pose.Ask, 1.45f, -440)))
            .Ends("owl", "Who … who … who has room for me?");
    }
}
