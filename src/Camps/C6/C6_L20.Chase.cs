/*
 * Builds the node trees of three word exercises set around a museum: V2 and V8 want a word card
 * put on a picture, V7 wants the letters of a word found in a row of stones. Each method begins
 * with a table of tuples and projects it twice, into the questions of its part and into the nodes
 * on the screen, so the index of a row is what joins question, picture and card. The part then
 * finds its nodes by name ("pictures_panel", "slot_image", "scenes", "letterArray", "EndFrame")
 * and by position among their children. Renaming or reordering on one side only breaks that link.
 */
using static Kestova.Camps.Exhibits;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What hangs in the museum, what is carved in its stones, and a mammoth who runs through it with an ice cream.
public sealed partial class C6_L20
{
    /// <summary>
    /// Callers choose zoom and x; the vertical shift follows from the zoom as 60 * zoom - 50, so
    /// 1.2 gives 22 and 1.5 gives 40. A changed zoom therefore moves the view as well.
    /// </summary>
    static Node There(Place place, Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, x, 60 * zoom - 50, with);

    /// <summary>
    /// Fixes the height at -400, the ground line of these scenes. Whoever stands on something calls
    /// Friend directly with the top of that thing: the last scene of V8 has a block at -400 that is
    /// 180 high, so Fox is put at -220.
    /// </summary>
    static Node Who(string who, float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend(who, x, pose, size, -400, holds);

    /// <summary>
    /// Eight pictures, in the order in which they are asked: C6_L20_V2 uses the question number as
    /// an index into both the slots and the children of "pictures_panel". Each row holds the word,
    /// the view, what joins the view later, the line that asks and the reply to a right card. The
    /// whole view sits inside "redboundary", which the part shows for the present question only, so
    /// every picture needs a child of that name.
    /// </summary>
    public Node V2()
    {
        (string Word, Node View, Node[] Then, string Line, string Reply)[] wall =
        [
            ("statue", There(Place.Garden, Mood.Evening, 1.2f, 0, Pic(Lion, -150, -90, 820)),
                [Pic("🐦", -1000, 300, 300).Floating().Moves(-210, 260, .2f, .9f), Pic("🕊️", 900, 200, 300).Floating().Moves(190, -40, .6f, .9f)],
                "It has a mouth, but it can't roar.", "Birds like to sit on it."),
            ("mammoth", There(Place.Snow, Mood.Snow, 1.1f, 0, Pic(Mammoth, -100, -60, 880), Who("pip", -740, Pose.Shoulders, 1.1f)),
                [Who("mei", 460, Pose.Comb, 1.1f).Comes(.3f)],
                "He's warm, and everybody else is cold.", "His hair is as long as your arm."),
            ("shield", There(Place.Castle, Mood.Day, 1.3f, 200, Pic(Shield, -150, -80, 700)),
                [.. Enumerable.Range(0, 10).Select(i => Pic("🎒", -790 + i % 2 * 170 + i / 6 * 1040, -310 + i % 6 / 2 * 190, 260).Floating().Comes(.1f + i * .1f))],
                "You can hide behind it.", "It's heavy, like ten school bags."),
            ("guide", There(Place.Street, Mood.Day, 1.2f, -200, Leader(-150, Pose.Hold, 1.4f, -400)),
                [Who("jun", -900, Pose.Run, 1).Moves(-600, -400, .2f), Who("mei", 900, Pose.Run, 1).Moves(330, -400, .2f)],
                "Ask her! She knows every corner.", "She walks backwards, and she doesn't fall."),
            ("statue", There(Place.River, Mood.Evening, 1.2f, 0, Pic("stone/👦🏻/Fish", -100, -50, 820)),
                [.. Enumerable.Range(0, 4).Select(i => Pic("💦", -360 + i % 2 * 90, -100 - i * 60, 260).Floating().Comes(.2f + i * .25f)), Who("🦆", 330, Pose.Stand, 1)],
                "Water comes out of his fish.", "His feet are wet, day and night."),
            ("mammoth", There(Place.Snow, Mood.Evening, 1.4f, 200, AsOne(Enumerable.Range(0, 4).Select(i => Foot(-760 + i * 330, -330 + i % 2 * 130, 1 - i % 2 * .2f))), Who("mouse", -60, Pose.Shoulders, .8f).Feels(Feeling.Surprised)),
                [Pic(Mammoth, 1300, -40, 860).Moves(260, -40, .2f, 1.4f)],
                "Who walks here with feet like plates?", "The snow is deep. The feet are very big."),
            ("shield", There(Place.Castle, Mood.Evening, 1.4f, -200, Pic("dragon shield", -150, -80, 700)),
                [Who("panda", 330, Pose.Hold, 1.2f, "🖌️").Comes(.3f), Pic("✨", -30, 130, 260).Floating().Comes(.8f)],
                "Its dragon sees everything.", "Somebody gives it new paint every year."),
            ("guide", There(Place.Museum, Mood.Day, 1.2f, 200, [Leader(330, Pose.PointUp, 1.25f, -400), .. new[] { "mei", "jun", "pip" }.Select((f, i) => Who(f, -760 + i * 240, Pose.Stand, .95f))]),
                [Block(30, -330, 260, 160).Comes(.6f), Friend("fox", 30, Pose.Hold, .8f, -170, "🍦").Comes(.6f)],
                "Who counts the children?", "Eight, nine … where is Fox?"),
        ];
        // The answer is the card's word, a comma without a space, and the name of the slot. Each
        // word occurs twice here, so the word alone would not tell the pictures apart: row 0 gives
        // "statue,picture 0" and row 4 "statue,picture 4". Deal gets the same word and "picture"
        // name for each row, and the two spellings must stay equal.
        var part = new C6_L20_V2 { problems = [.. wall.Select((w, i) => Told(w.Line, $"{w.Word},picture {i}", w.Reply))] };
        Node[] pictures = [.. wall.Select(w => Group("picture", 0, 0, 0, 0, Later("redboundary", AsOne(w.View.With(Then(w.Then))))))];
        var words = Deal(part, pictures, [.. wall.Select((w, i) => (w.Word, $"picture {i}"))]);
        return On(Place.Museum, Scene(part, Named("pictures_panel", AsOne(pictures)), WithEachQuestion(part.slotItemList), Group("cards", 0, 0, 0, 0, words)));

        // A footprint seen from above: one oval and three toes above it, all measured from size,
        // so that it keeps its shape. With size .8 the sole is 200 by 96, and the toes are 56 wide
        // and sit 57.6 higher than its middle.
        static Node Foot(float x, float y, float size) => AsOne(Oval(x, y, 250 * size, 120 * size, "#A9BEDB", "#8FA8CB"), AsOne(SideBySide(3, 80 * size).Select(toe => Oval(x + toe, y + 72 * size, 70 * size, 44 * size, "#A9BEDB", "#8FA8CB"))));
    }

    // Each stone of the garland has a letter, and each right one brings something to whoever stands below.
    public Node V7()
    {
        // step is the distance between the middles of two stones, and high is the height of the
        // row. Every Row has 11 letters, so column 5 is in the middle and the stones reach from
        // -730 to 730. A Row must contain its Word in one piece, and the arrays inside Brings need
        // one entry for each letter of the Word, because they are indexed by the letter's
        // position.
        const float step = 146, high = 330;
        static Node Comes(Sprite what, float x, float y, float size) => Pic(what, x, y, size).Floating().Comes(0);
        (string Word, string Row, string Line, Node Scene, Func<int, Node> Brings)[] words =
        [
            ("STATUE", "OKSTATUERIN", "It's white and hard, and pigeons love it.",
                There(Place.Park, Mood.Evening, 1.2f, 0, Pic(Lion, 150, -130, 720)),
                i => Comes(i % 2 == 0 ? "🐦" : "🕊️", new[] { 90f, 225, -130, 440, 580, -300 }[i], new[] { 125f, 125, -270, -290, -310, -330 }[i], 200)),
            ("TICKET", "LOTICKETUMB", "\"Two, please!\" we say at the desk. What do we want?",
                There(Place.Museum, Mood.Day, 1.3f, 200, Who("pip", -280, Pose.Count, 1.2f), Table(330, -400, 700, 230, "#C08552"), Leader(330, Pose.Beckon, .85f, -400)),
                i => Comes("🎟️", 40 + i * 116, -110, 170)),
            ("MAMMOTH", "REMAMMOTHSK", "He sleeps in the ice, and he has two long teeth.",
                There(Place.Snow, Mood.Night, 1.2f, 0, Pic(Mammoth, 200, -120, 720)),
                i => Comes(new[] { "woolly-hat", "🧣", "🧤", "🧦", "🧦", "☕", "🔥" }[i], new[] { 100f, 60, 620, 120, 330, -330, -560 }[i], new[] { 210f, -60, -200, -390, -390, -280, -260 }[i], new[] { 230f, 300, 190, 190, 190, 230, 330 }[i])),
            ("GUIDE", "PANGUIDEROK", "Don't run away from her flag!",
                There(Place.Street, Mood.Day, 1.2f, -200, Leader(-330, Pose.Hold, 1, -400)),
                i => Friend(new[] { "mei", "jun", "pip", "mouse", "fox" }[i], -40 + i * 215, Pose.Cheer, i == 4 ? .95f : .85f, -400).Comes(0)),
            ("SHIELD", "OSHIELDTUNA", "The knight holds it in his left hand.",
                There(Place.Castle, Mood.Day, 1.3f, 200, Pic(Knight, 250, -110, 680), Pic(Shield, 90, -150, 480).Floating(), Who("fox", -560, Pose.Throw, .85f)),
                i => Comes("🍅", 20 + i % 2 * 130, -20 - i / 2 * 120, 130)),
            ("CROWN", "BLICROWNEST", "The queen looks for it in the dark.",
                There(Place.Bedroom, Mood.Night, 1.3f, -200, Who("👩🏻‍🦳", -250, Pose.Eyes, 1).Feels(Feeling.Worried), Pic("👑", 330, -240, 420)),
                i => Comes("🕯️", new[] { 30f, 640, 120, 750, 860 }[i], -320, 220)),
            ("MUSEUM", "CAMUSEUMRLI", "What do we call this big old building?",
                There(Place.Park, Mood.Night, 1.2f, 200, Pic(Museum, 150, -70, 720)),
                i => Comes("🏮", -190 + i * 136, -150, 170)),
        ];
        // Made before the stones, since each of them calls buttonCallBack of this very part. The
        // answer stays in capitals because the part compares it with the names of the stones; only
        // the spoken hint has small letters. The part goes on when as many right stones are
        // touched as the answer has letters.
        var part = new C6_L20_V07
        {
            rightAudioList = [Spoken("There it is!", "owl")],
            problems = [.. words.Select(w => Ask(w.Line, w.Word, $"Look for the letters of {w.Word.ToLowerInvariant()}."))],
        };
        // One row of stones for each word. A stone of the word is named like the whole word, any
        // other has an empty name, and that name is all the part checks. Each stone needs a
        // "right" and a "wrong" child, or Lacks complains. What a letter brings hangs inside
        // "right", so it appears with the yellow stone; At(-x, -high) cancels the stone's own
        // place, so that Brings can use the coordinates of the scene.
        Node[][] stones = [.. words.Select((w, number) => w.Row.Select((letter, column) =>
        {
            // x is the place of the stone, and at is the letter's position in the word, negative
            // before it begins. In OKSTATUERIN the word starts at column 2, so column 3 gives x =
            // -292 and at = 1, the first T of STATUE, while column 8 gives 6 and is outside. Going
            // by position and not by letter keeps the three M's of MAMMOTH apart.
            var (x, at) = ((column - 5) * step, column - w.Row.IndexOf(w.Word, StringComparison.Ordinal));
            var isOfWord = at >= 0 && at < w.Word.Length;
            return Later(isOfWord ? w.Word : "", Group("", x, high, step - 10, step - 10,
                new Shape { Color = "#F4EEE4", Bottom = "#D9CFC0", Radius = 34, Shadow = 10 },
                Later("right", Group("", 0, 0, step - 10, step - 10, new PopUp(), new Shape { Color = Color.Yellow, Radius = 34, Touchable = false }, isOfWord ? AsOne(w.Brings(at)).At(-x, -high) : null)),
                Text($"{letter}", 96, 0, 0, step, step, weight: 800),
                WrongSign(110)).Calls(part.buttonCallBack));
        }).ToArray())];
        // The rows of all words lie at the same places, so each scene refers to its own stones
        // through Brings, while the stones themselves are children of "letterArray". They are put
        // there in one flat list, because the part counts them by name among its direct children.
        // The scenes must keep the order of the questions, and "EndFrame" is shown after the last
        // word.
        return On(Place.Museum,
            Scene(part,
                Named("scenes", AsOne(words.Select((w, i) => Snapshots.Waits(i, AsOne([.. stones[i].Select(stone => new Brings { what = stone }), w.Scene,
                    Panel("sign", -690, 165, 430, 120, Color.White, new Springy(), Text(w.Word, 80, 0, 0, 410, weight: 800))]))))),
                Named("letterArray", AsOne(stones.SelectMany(row => row))),
                Ear(part),
                Later("EndFrame", There(Place.Park, Mood.Night, 1.2f, 0, Pic(Museum, 260, 0, 900), Who("owl", -600, Pose.Cheer), Who("fox", -250, Pose.Cheer, 1)))));
    }

    // The mammoth is hot, and Fox has an ice cream.
    public Node V8()
    {
        // Hall is There with the place fixed. The nodes runs, counts and coat are made outside the
        // table because a row uses each of them twice: once in its view, and once as the "of" of
        // an Instead, which has to name that same node and not a second one that looks alike.
        static Node Hall(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => There(Place.Museum, hour, zoom, x, with);
        Node runs = Who("fox", -560, Pose.Run, 1), counts = Who("fox", -620, Pose.Eyes, 1), coat = Pic("woolly coat", -100, -40, 760);
        (string Word, Node View, Node[] Then, string Line, string Reply)[] chase =
        [
            ("mammoth", Hall(Mood.Day, 1.3f, 0, Who("fox", -620, Pose.Cry, 1.05f), Pic(Mammoth, 120, -70, 860), Pic("🍦", -190, -120, 260).Floating()),
                [Pic("💨", 430, -100, 330).Floating().Comes(.1f), Pic("💦", -420, 60, 200).Floating()],
                "Who has a long trunk, and Fox's ice cream?", "Stop, Mammoth! That's my ice cream!"),
            ("statue", Hall(Mood.Day, 1.5f, -300, Pic("stone/pip/RideAHorse", 130, -60, 820), runs),
                [AsOne(new Instead { of = runs }, Who("fox", -480, Pose.Fall, 1).Feels(Feeling.Surprised), Pic("💫", -250, 160, 260).Floating())],
                "Fox runs. Careful! This horse is made of stone.", "Bump! Sorry, horse."),
            ("guide", Hall(Mood.Day, 1.2f, 300, Leader(-60, Pose.Hold, 1.4f, -400)),
                [Who("fox", -620, Pose.Run, 1), Pic(Mammoth, 420, -190, 480)],
                "\"Don't run in the museum!\" Who says that?", "And now she runs, too."),
            ("shield", There(Place.Castle, Mood.Rain, 1.3f, 0, Pic(Knight, -100, -60, 760), Who("mouse", -640, Pose.Shelter, .85f)),
                [Pic(Shield, -100, 260, 460).Floating().Comes(.1f), Pic("🎶", 330, 160, 260).Floating().Comes(.5f)],
                "It's raining. What does the knight lift over his head?", "Ping, ping, ping! It sounds like music."),
            ("statue", There(Place.Park, Mood.Evening, 1.3f, 0, Pic("stone/👸🏻/Stand", -100, -90, 740), Pic("🕊️", -100, 270, 190).Floating()),
                [Pic("💤", 130, 250, 230).Floating().Comes(.2f), Who("fox", -620, Pose.Hush, 1), Pic(Mammoth, 420, -190, 480)],
                "A pigeon sleeps on somebody's cold stone head.", "Shh! Run on your toes."),
            ("mammoth", Hall(Mood.Night, 1.4f, 200, Pic(Mammoth, 60, -60, 860), Pic("vase", 10, -180, 520), counts),
                [AsOne(new Instead { of = counts }, Who("fox", -620, Pose.Point, 1))],
                "Somebody very big hides behind a very thin vase.", "I can see your ears, and your bottom!"),
            ("shield", There(Place.Snow, Mood.Day, 1.2f, 0, Lying(Pic("round shield", 0, 0, 900)).At(-100, -280), Friend("fox", -100, Pose.SitOnTheGround, 1.2f, -260)),
                [Pic("💨", 430, -160, 330).Floating().Comes(.1f), Pic(Mammoth, 400, -50, 300)],
                "Down the hill! It's round, and it isn't a sledge.", "The knight wants it back on Monday."),
            ("guide", There(Place.Street, Mood.Evening, 1.2f, 0, Pic("🚩", -130, 190, 460).Floating().Wobbles(8, .3f), Pic("🚌", 100, -130, 780)),
                [Leader(-560, Pose.Hold, .95f, -400).Comes(.1f), Pic(Mammoth, 90, 230, 380).Floating().Comes(.4f)],
                "Somebody holds a flag behind the bus. Who is it?", "\"Eight, nine … and one mammoth!\""),
            ("mammoth", There(Place.Beach, Mood.Day, 1.2f, 0, coat, Pic("☀️", 330, 270, 260).Floating()),
                [AsOne(new Instead { of = coat }, Pic(Mammoth, 0, -60, 860)), Who("fox", -640, Pose.Shrug, 1), Pic("💦", 330, 130, 230).Floating(), Pic("🍦", -320, -100, 240).Floating()],
                "It's hot today! Who can't take off his woolly coat?", "Poor Mammoth! Keep the ice cream."),
            ("statue", Hall(Mood.Evening, 1.3f, 0, Block(-100, -400, 460, 180), Pic("stone/fox/Hold/🍦", -100, 60, 600).Floating()),
                [Who("fox", -640, Pose.Shoulders, 1).Feels(Feeling.Surprised), Pic("⭐", 190, 250, 190).Floating().Comes(.3f)],
                "It looks like Fox, but it doesn't sneeze.", "That's me! In stone!"),
        ];
        // Ten rows share four words, so the answer names the room too, as in "mammoth,room A" and
        // "mammoth,room F". Here the part shows one room and one slot at a time, both by question
        // number, so rooms, slots and questions must keep the order of the table. The slots are
        // read from the part only after Deal has been given it.
        var part = new C6_L20_V8 { problems = [.. chase.Select((c, i) => Told(c.Line, $"{c.Word},{Room(i)}", c.Reply))] };
        Node[] rooms = [.. chase.Select((c, i) => Snapshots.Waits(i, AsOne(AsOne(c.View.With(Then(c.Then))))))];
        var words = Deal(part, rooms, [.. chase.Select((c, i) => (c.Word, Room(i)))]);
        return WithCounter(
            On(Place.Museum, Scene(part, Named("slot_image", AsOne(rooms)), Group("labels", 0, 0, 0, 0, part.slotItemList), Group("cards", 0, 0, 0, 0, words))),
            part,
            // In the end he has a block of his own, and two friends have an ice cream.
            Hall(Mood.Day, 1.2f, 0, new Confetti(), Block(-60, -400, 420, 180), Friend("fox", -60, Pose.Hold, 1.15f, -220, "🍦"), Who(Visitor, -620, Pose.TakeAPhoto, 1.15f), Pic(Mammoth, 560, -70, 680), Pic("🍦", 300, -60, 230).Floating()));

        // Gives the slot its name, both in the answers and for Deal, so the two can't differ: 0
        // becomes "room A" and 9 "room J". Letters last for 26 rooms.
        static string Room(int i) => $"room {(char)('A' + i)}";
    }
}
