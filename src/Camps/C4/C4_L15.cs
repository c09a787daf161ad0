/*
 * Holds the lesson's cover, places, words and painted insects, and builds the sections V1 to V6.
 * Paint runs when the module is loaded, before the sections are built, and registers pictures
 * under names that the constants and scenes then use. Words is the shared table: V2 joins it to
 * its pages by position, and V6 by name and by number. V3 and V4 hand their pages to the script
 * parts C4_L15_V3 and C4_L15_V4, whose waiting times the animations here must match. Small
 * helpers, such as OnTheNose and Singing, keep repeated groups alike.
 */
namespace Kestova.Camps;

/// <summary>A mosquito will not let Bear sleep. It sits on the lamp, on the wall, and on Bear's nose.</summary>
public sealed partial class C4_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A mosquito on your nose", "🦟");

    /// <summary>
    /// One entry for each section, V1 to V8. V2, V7 and V8 name their place again when they call
    /// AskOnPages, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Room,
        Place.Room,
        Place.Beach,
        Place.CampSite,
        Place.Meadow,
        Place.LivingRoom,
        Place.Forest,
    ];

    /// <summary>
    /// In the same order as Places. The second, seventh and eighth are also written out in V2, V7
    /// and V8 as the one who asks.
    /// </summary>
    public override string[] Hosts => ["bear", "owl", "fox", "bear", "jun", "mouse", "bear", "bear"];

    /// <summary>
    /// Names of pictures. The fly and the cricket are emoji, which Paint also draws from, while
    /// "smiling beetle" and "sly cockroach" only work because Paint registers them under just these
    /// names.
    /// </summary>
    const string Mosquito = "mosquito", Fly = "🪰", Beetle = "smiling beetle", Cricket = "🦗", Cockroach = "sly cockroach";

    /// <summary>
    /// Name, picture, the sentence Owl tells and the question. The order counts: V2 lays its told
    /// pages and photos beside these entries one by one. The number counts too, since V6 hangs up
    /// two lanterns more than there are words.
    /// </summary>
    public override Word[] Words =>
    [
        new("mosquito", Mosquito, "A mosquito sings at night: bzzz!", "It sings, it bites, and then it flies away."),
        new("fly", Fly, "Buzz, buzz! The fly has red eyes.", "It's washing its hands on my cake!"),
        new("beetle", Beetle, "The beetle is green, and it shines.", "It wears a green coat and shines in the sun."),
        new("cricket", Cricket, "The cricket can jump and make music.", "It plays music with its wings."),
        new("cockroach", Cockroach, "The cockroach is brown, and it can run fast.", "Turn on the light, and it runs away."),
    ];

    public override Phrase[] Phrases => ["There is a mosquito on the wall.", ("Don't move!", "✋")];

    public override Phrase[] Tale => ["A mosquito will not let Bear sleep.", ("It sits on the lamp, then on the wall, and then on Bear's nose.", "🦟")];

    // All of them have faces.
    [ModuleInitializer]
    internal static void Paint()
    {
        // It shines like green glass.
        foreach (var name in new[] { Beetle, "sleeping beetle" }) Sprite.Paint(name, 768, canvas =>
        {
            // The picture is 768 wide and 768 / 1.5 = 512, so all numbers below are on a field of
            // 512 with its middle at 256.
            canvas.Scale(1.5f);
            // Legs and feelers are drawn once for each side, mirrored at 256. They come first, so
            // that head and body cover their inner ends.
            foreach (var side in new[] { -1, 1 })
            {
                // Each pair is the height of a leg and how far it reaches. For 250 and 205 the
                // right leg starts at 386, 250, bends near 441, 220 and ends at 461, 290; the left
                // one ends at 51, 290.
                foreach (var (y, far) in new[] { (250, 205), (330, 225), (410, 195) })
                    Drawn.Line(canvas, $"M {256 + side * 130} {y} Q {256 + side * (far - 20)} {y - 30} {256 + side * far} {y + 40}", "#176B45", 22);
                Drawn.Line(canvas, $"M {256 + side * 40} 90 Q {256 + side * 60} 30 {256 + side * 120} 22", "#176B45", 13);
            }
            Drawn.Fill(canvas, "M 256 50 C 360 50 390 130 360 200 H 152 C 122 130 152 50 256 50 Z", "#3FBF78", "#1C8350");
            // Drawn after the head and over its lower edge, so the head seems to come out from
            // under the wings.
            Drawn.Fill(canvas, "M 256 180 C 400 180 440 270 430 350 C 418 450 330 494 256 494 C 182 494 94 450 82 350 C 72 270 112 180 256 180 Z", "#7BE88F", "#17874C");
            Drawn.Line(canvas, "M 256 192 V 486", "#126B3D", 9);
            Drawn.Line(canvas, "M 150 260 Q 120 310 128 370", "#E9FFE6", 24);
            Drawn.Line(canvas, "M 320 236 Q 350 250 366 284", "#C9FFD0", 15);
            // Last, so that nothing covers it. Both names get the same drawing and differ only in
            // the eyes; the sleeping one is Fox's hat in V5.
            Face(canvas, 256, 112, 40, name is "sleeping beetle");
        });
        Sprite.Paint("sly cockroach", 512, canvas =>
        {
            Drawn.PutAround(canvas, "🪳", 256, 256, 512);
            // The face lies above the middle, at 190 of 512, on top of the emoji.
            Face(canvas, 256, 190, 34);
        });
        // Its front legs are in the foam.
        Sprite.Paint("washing fly", 768, canvas =>
        {
            // 768 / 1.2 = 640, so the field is larger than the 512 of the emoji and leaves room
            // for the foam.
            canvas.Scale(1.2f);
            // Put to the right of the middle, 320: the fly covers 94 to 606, and the lower left
            // corner stays free for legs and foam.
            Drawn.PutAround(canvas, Fly, 350, 290, 512);
            foreach (var way in new[] { "M 300 480 Q 230 560 130 520", "M 250 460 Q 190 500 120 490" }) Drawn.Tube(canvas, way, "#4A3560", 32);
            // Drawn after the legs, whose ends at 130, 520 and 120, 490 are thus hidden in the
            // bubbles. The lowest bubble ends at 610, inside the field of 640.
            foreach (var (x, y, size) in new[] { (90, 540, 46), (150, 560, 50), (60, 490, 36), (130, 480, 34), (200, 570, 36) })
                Drawn.Fill(canvas, Drawn.Circle(x, y, size), "#FFFFFF", "#CDEBFA");
        });
        // A picture of its own, because Singing turns and wobbles two of them over a cricket that
        // has no such wings to move.
        Sprite.Paint("cricket wing", 512, canvas =>
        {
            // A leaf standing on its point, with the base at 256, 500. The two veins start just
            // above it and spread upwards.
            Drawn.Fill(canvas, "M 256 500 C 90 330 120 90 256 12 C 392 90 422 330 256 500 Z", "#F4FFE8D8", "#A6DDB0D8");
            foreach (var way in new[] { "M 256 480 Q 190 300 220 90", "M 256 480 Q 322 300 292 90" }) Drawn.Line(canvas, way, "#6DB57C", 9);
        });
        // Under its chin, with the bow in a front leg.
        Sprite.Paint("fiddling cricket", 768, canvas =>
        {
            canvas.Scale(1.2f);
            Drawn.PutAround(canvas, Cricket, 384, 270, 512);
            // The next three steps are for the violin alone. Without Save and Restore the bow and
            // the leg would be moved, turned and mirrored too.
            canvas.Save();
            // The steps work on the violin from the last to the first: it is mirrored, then turned
            // by 35 degrees, then moved to 190, 455. In another order it would land elsewhere.
            canvas.Translate(190, 455);
            canvas.RotateDegrees(-35);
            canvas.Scale(-1, 1);
            Drawn.PutAround(canvas, "🎻", 0, 0, 330);
            canvas.Restore();
            // The bow runs over the violin, so it follows it. At 312 across it is about 567 down,
            // and there the leg of the next line ends, at 312, 562.
            Drawn.Line(canvas, "M 130 330 L 330 590", "#6B3F22", 13);
            // After the bow, so that the foot lies over it and seems to hold it.
            Drawn.Tube(canvas, "M 400 430 Q 400 540 312 562", "#7CC63A", 34);
        });

        // The point x, y is the middle between the eyes, and eye scales everything else, so one
        // function serves beetle and cockroach. The numbers are fractions, hence Invariant: in a
        // culture with a decimal comma the path would no longer be readable.
        static void Face(SkiaSharp.SKCanvas canvas, float x, float y, float eye, bool isAsleep = false)
        {
            foreach (var side in new[] { -1, 1 })
            {
                if (isAsleep)
                {
                    // A closed eye is an arc as wide as eye. For the beetle, with x = 256 and eye
                    // = 40, the right one goes from 272 to 312 and hangs 12 lower in its middle.
                    Drawn.Line(canvas, FormattableString.Invariant($"M {x + side * eye * .9f - eye * .5f} {y} q {eye * .5f} {eye * .6f} {eye} 0"), "#2B1720", eye * .22f);
                    // Leaves out the open eye for this side only; the mouth after the loop is
                    // still drawn.
                    continue;
                }
                // The stroke is only .1 long but 60 wide for eye = 40, so what one sees is a dot
                // made by the ends of the line.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x + side * eye * .8f} {y} v .1"), "#FFFFFF", eye * 1.5f);
                // The dark dot is smaller and sits at .7 instead of .8, for eye = 40 that is 4
                // nearer to the middle, so the two eyes look a little inwards. It must follow the
                // white one to be seen.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x + side * eye * .7f} {y + 3} v .1"), "#2B1720", eye * .8f);
            }
            // One mouth for both faces. For eye = 40 it is 64 wide and begins 52 below the eyes.
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - eye * .8f} {y + eye * 1.3f} q {eye * .8f} {eye * .8f} {eye * 1.6f} 0"), "#2B1720", eye * .22f);
        }
    }

    /// <summary>
    /// Makes a new backdrop for each page that asks for it.
    /// </summary>
    static Backdrop Night() => new(Place.Bedroom, Mood.Night);

    static Node Asleep() => Friend("bear", 60, Pose.SleepInBed, 1.25f).Wears(Clothes.Pyjamas);

    /// <summary>
    /// The second speaker's part starts after about four seconds, and the pictures wait for it: the
    /// mosquito lands at 4.2 and buzzes at 4.4, and Bear throws at 4.2 just before it dodges.
    /// Shadow and mosquito on the wall are one group, so its moves shift both together. A word
    /// after a speaker's name, as in "bear tired", gives the face for that line. In the garden
    /// scene the numbers inside "room" count from the window's middle, not from the scene's.
    /// </summary>
    public Node V1() => Story(
        ([("bear tired", "I'm so tired. Good night, lamp. Good night, bed."), ("mosquito", "Bzzz! Good evening, Bear!")],
            Page(Night(), Asleep(), Pic("chest-of-drawers", -740, -230, 300), Big("lamp", -740, 20, 290), Buzzing(Big(Mosquito, 1100, 330, 230).Moves(240, 230, 2.6f, 1.6f), 4.4f))),
        ([("bear angry", "There is a mosquito on the lamp! I can't sleep."), ("mosquito", "I can't sleep, either. Let's sing!")],
            View(Night(), 1.6f, 300, 40,
                Friend("bear", -430, Pose.WakeUp, 1.25f, -430).Wears(Clothes.Pyjamas).Does(Pose.Point, 1).Does(Pose.Ears, 4.2f),
                Table(380, -430, 620, 150), Pic("lamp", 380, -40, 540), Buzzing(Pic(Mosquito, 380, 305, 360), 4.4f),
                Pic("🎶", 730, 290, 200).Comes(5))),
        ([("bear", "Now it's on the wall. Don't move!"), ("fox", "I'm not moving. But the mosquito is!")],
            View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.All | Furnishing.Window }, 1.3f, 200, 40,
                Friend("bear", -580, Pose.Hold, 1.2f, -430, "🩴").Wears(Clothes.Pyjamas).Does(Pose.Throw, 4.2f),
                Friend("fox", 620, Pose.Ears, 1.2f, -430).Feels(Feeling.Scared),
                AsOne(Pic(Silhouette(Mosquito, "#2A1F5C70"), 38, 122, 430), Pic(Mosquito, 0, 160, 430)).Moves(50, 110, 4.4f, .3f).Moves(80, -30, 5.2f, .4f).Moves(30, 100, 5.9f, .4f))),
        ([("fox surprised", "Bear! There is a mosquito on your nose!"), ("bear surprised", "Where? I can't see my nose!")],
            View(Night(), 2.2f, 200, 0,
                OnTheNose(Mosquito, Friend("bear", -260, Pose.Stand, 2.3f, -1090).Wears(Clothes.Pyjamas).Looks(4, 6, 3), size: .27f),
                Friend("fox", 640, Pose.Point, 1.3f, -560).Feels(Feeling.Surprised))),
        // Seen from the garden.
        ([("fox", "I'm opening the window. Goodbye, mosquito!"), ("mosquito", "Goodbye! Your nose is very nice!")],
            View(Place.Garden, Mood.Night, 1.4f, 0, 40,
                Flat("wall", -330, 60, 1300, 1200, "#8A6FA8", 0),
                AsOne(Enumerable.Range(0, 10).Select(i => Flat("gap", -330, -470 + i * 112, 1300, 8, "#6E568C", 4))),
                Box(-330, 60, 960, 760, 24, Color.White, "#D5DEEC"),
                Group("room", -330, 60, 890, 690, new Mask { Radius = 12 }, Flat("light", 0, 0, 900, 700, "#FFDF94", 0),
                    Friend("bear", -220, Pose.Stand, 1.2f, -560).Wears(Clothes.Pyjamas), Friend("fox", 220, Pose.Wave, 1.2f, -560)),
                AsOne(new[] { -1, 1 }.Select(side => Cut($"M 0 0 L {side * 150} -50 V 770 L 0 720 Z", 10, "#E4F5FDB0", "#A9D8F2B0").At(-330 + side * 455, 420))),
                Pic(Mosquito, -330, 300, 190).Moves(560, 130, .5f, 1.4f).Grows(2.6f, .5f, 1.4f))),
        ([("bear", "Now I can sleep. It's so quiet!"), ("cricket", "Hello, Bear! Do you like my violin?")],
            View(Night(), 1.4f, -100, 40,
                Friend("bear", -330, Pose.SleepInBed, 1.2f, -400).Wears(Clothes.Pyjamas),
                // It has come from the garden.
                Pic("chest-of-drawers", 640, -250, 430), Pic("fiddling cricket", 620, 75, 520).Comes(3).Wobbles(5, 4),
                Pic("🎶", 300, 370, 200).Comes(4))))
        .Speaks("mosquito", with: "mouse").Speaks("cricket", with: "mouse");

    /// <summary>
    /// The insect has size 0 because OnFace gives it place and size, and it then stays on the face
    /// when the friend moves. The argument at is the moment it appears, and it trembles .6 later.
    /// Where a loose insect flies up first, at must be the time it arrives.
    /// </summary>
    static Node OnTheNose(string insect, Node who, float at = 0, float size = .22f) => who.OnFace(Pic(insect, 0, 0, 0).Appears(at).Trembles(at + .6f), .1f, size);

    // It trembles while it sings.
    static Node Buzzing(Node insect, float at) => insect.Trembles(at).Trembles(at + 1.5f).Sounds("fx:whoosh", at);

    // It rubs them, and that is its music.
    static Node Singing(float x, float y, float size) => AsOne(
        Pic(Cricket, x, y, size).Floating(),
        Pic("cricket wing", x + size * .1f, y + size * .38f, size * .62f).Turned(14).Wobbles(16, .3f).Wobbles(16, 1.1f).Wobbles(16, 1.9f),
        Pic("cricket wing", x + size * .22f, y + size * .36f, size * .62f).Turned(-20).Wobbles(-16, .3f).Wobbles(-16, 1.1f).Wobbles(-16, 1.9f));

    /// <summary>
    /// Shows one told page and one photo for each word. The pages in told, the entries in photos
    /// and Words must have the same order, since they are joined by position only.
    /// </summary>
    public Node V2()
    {
        // The kitchen's own table is left out, because these scenes bring a table of their own
        // size and colour or none at all.
        static Node Kitchen(params IEnumerable<IPiece?> there) => View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.4f, -200, 40, there);
        // The beam comes first, so the lamp covers its tip. It falls 820 from 430 and spreads to
        // 1040.
        static Node Light() => AsOne(Cut("M 0 0 L 520 820 H -520 Z", 30, "#FFF3B850").At(-60, 430), Pic("lamp", -60, 420, 330));

        Node[] told =
        [
            View(Place.Bedroom, Mood.Night, 1.5f, 200, 40,Pic(Mosquito, 130, 40, 760).Trembles(.5f).Trembles(1.8f), Pic("🎤", -430, -130, 330), Pic("🎶", -460, 260, 260).Comes(.6f)),
            Kitchen(Table(60, -430, 1100, 170, "#8FD3F5"), Pic("🍰", -230, -60, 430), Pic(Fly, 260, 40, 560).Trembles(.5f)),
            View(Place.Garden, 1.6f, 0, 40, Pic(Beetle, 60, -60, 760).Floating(), Pic("✨", -400, 200, 260).Comes(.5f), Pic("✨", 520, 260, 300).Comes(.9f)),
            // One sees how far it jumps.
            View(Place.Meadow, 1.4f, 200, 0, Stroke("M 0 0 Q 330 -760 760 -420", 14, "#FFFFFFC0").At(-660, -330), Singing(300, 20, 620), Pic("🎶", 740, 330, 230).Comes(.4f)),
            View(Place.Kitchen, Mood.Night, 1.5f, -100, 40,Light(), Box(-330, 60, 130, 180, 22, "#FFFFFF", "#D5DEEC"), Box(-330, 76, 60, 80, 12, "#FFD36B", "#E2A93C"), Friend("owl", -640, Pose.Point, 1.2f, -430).FacingRight(),
                Pic(Cockroach, 130, -230, 480).Floating().Turned(-90).Moves(250, -230, .5f, 2), Pic("💨", -130, -290, 220).Comes(.5f)),
        ];
        // Each entry holds the photo that the question is asked on, then a sentence, then the
        // scene that goes with this sentence.
        PhotoPage[] photos =
        [
            (View(Place.Bedroom, Mood.Night, 1.5f, 200, 40,Friend("bear", -60, Pose.Stand, 2.1f, -1000).Feels(Feeling.Surprised).Wears(Clothes.Pyjamas), Pic(Mosquito, 330, 40, 430), Pic("💢", 200, 330, 190)),
                "Ouch! Now Bear is singing, too.", View(Place.Bedroom, Mood.Night, 1.5f, 200, 40,Friend("bear", -260, Pose.Shout, 1.4f, -440).Feels(Feeling.Surprised).Wears(Clothes.Pyjamas),
                    Pic(Mosquito, 200, 130, 400).Moves(400, 240, .3f, 1.2f), Pic("💢", 30, 330, 190).Comes(.3f))),
            (Kitchen(Table(0, -430, 1000, 130, "#8FD3F5"), Pic("🍰", -60, -110, 520), Pic("washing fly", 80, 210, 560), Pic("🫧", -400, 250, 230)),
                "No more cake! Now the fly can't fly.", Kitchen(Table(60, -430, 1100, 170, "#8FD3F5"), Pic("plate", 0, -230, 700),
                    Pic(Fly, 0, -60, 620).Turned(180).Wobbles(6, .4f).Wobbles(6, 1.4f), Pic("💤", 430, 260, 230).Comes(.5f))),
            (View(Place.Meadow, 1.6f, 0, 40, Pic("🌞", -400, 300, 330), Pic(Beetle, 90, -60, 800), Pic("✨", 470, 250, 260)),
                "It shines! Mouse can see her face in it.", View(Place.Garden, 1.6f, 0, 40,
                    Pic(Beetle, 330, -40, 860), Friend("mouse", -430, Pose.Comb, 1.5f, -440).FacingRight(), Pic("✨", 60, 330, 260).Comes(.5f))),
            (View(Place.Garden, Mood.Evening, 1.8f, 200, 0, Singing(0, -90, 800), Pic("🎶", -400, 330, 260), Pic("🎵", 500, 330, 200)),
                "The cricket is playing, and the ants are dancing!", View(Place.Meadow, Mood.Evening, 1.4f, 200, 0,
                    Singing(-270, -130, 540), Friend("🐜", 170, Pose.Dance, 1, -370).Bobs(0, 60, .3f), Friend("🐜", 460, Pose.Dance, .9f, -370).Bobs(0, 60, .6f), Pic("🎶", 300, 260, 230).Comes(.4f))),
            (View(Place.Kitchen, Mood.Night, 1.5f, -100, 40,Light(), Pic(Cockroach, 270, -190, 560).Turned(-70), Pic("💨", -230, -270, 300)),
                "The light is off. Now they can dance!", View(Place.Kitchen, Mood.Night, 1.5f, -100, 40,AsOne(new[] { -560f, 0, 560 }.Select((x, i) => Pic(Cockroach, x, -130, 500).Turned(-60 + i * 30).Bobs(0, 90, .2f + i * .2f).Bobs(0, 90, 1 + i * .2f))),
                    Pic("🎵", -280, 300, 230).Comes(.4f), Pic("🎶", 300, 330, 230).Comes(.7f))),
        ];
        // Zip stops at the shorter list, so a sixth word without a page in told would drop out
        // here without an error.
        return AskOnPages(Place.Room, "owl", AskedOnPhotos(Place.Room, [.. Words.Select(word => (word.Question, word.Text))], photos))
            .After([.. Words.Zip(told, (word, page) => (new[] { ("owl", word.Sentence) }, page))]);
    }

    // First it flies, then it sits.
    public Node V3()
    {
        (Func<Node[], Node> Where, Sprite Insect, Node Seat, Vector2 At, Node Then, string Line)[] seats =
        [
            (with => View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.3f, -200, 40, with), Fly,
                AsOne(Table(230, -430, 760, 230, "#8FD3F5"), Pic("🍰", 230, -50, 330)), new(250, 190), AsOne(Table(230, -430, 760, 230, "#8FD3F5"),
                    Pic("🍰", 230, -50, 330).Wobbles(6, .1f).Wobbles(6, .9f)), "The fly is flying round and round. Now it's sitting on the cake."),
            (with => View(Place.Garden, 1.5f, 200, 0, with), Beetle, Pic("🌻", 230, -130, 700), new(230, 60),
                Pic("🌻", 230, -130, 700).Wobbles(9, .2f).Wobbles(9, 1), "There is a beetle in the garden. Now it's sitting on the flower."),
            (with => View(Place.Bedroom, Mood.Evening, 1.3f, -200, 40, with), Mosquito,
                AsOne(Pic("chest-of-drawers", 230, -260, 420), Pic("lamp", 230, 90, 330)), new(230, 310), AsOne(Pic("chest-of-drawers", 230, -260, 420),
                    Pic("lamp", 230, 90, 330).Wobbles(12, .1f), Pic("🎶", 530, 330, 190).Comes(.5f)), "There is a mosquito in the room. Now it's on the lamp."),
            (with => View(Place.Meadow, 1.6f, 0, 60, with), Cricket, Pic("brown-mushroom", 230, -180, 560), new(230, 170), AsOne(Pic("brown-mushroom", 230, -180, 560).Wobbles(6, .1f),
                Pic("brown-mushroom", 640, -300, 260).Comes(.3f), Pic("🎶", 470, 330, 190).Comes(.5f)), "Hop! The cricket is jumping. Now it's on the mushroom."),
            (with => View(Place.Bathroom, 1.3f, 260, 40, with), Cockroach, Pic("🥾", 230, -180, 520), new(140, 70),
                Pic("🥾", 230, -180, 520).Wobbles(9, .1f, .3f).Wobbles(9, .9f, .3f).Wobbles(9, 1.7f, .3f), "The cockroach is running. Now it's sitting on the boot."),
        ];
        // Plays the pages below: it shows the flight, waits one second and changes to the insect
        // on its seat. Seat and Then draw the same things as separate nodes, one for each of the
        // two views.
        var part = new C4_L15_V3();
        // The lines go in by the order of seats, the same order in which the pages are made, so
        // line and page share one number.
        Tell(part, [.. seats.Select(s => s.Line)]);
        // Whose cake, flower, lamp, mushroom or boot is it? They stand on both sides in turn.
        (string Who, Pose Does, Feeling Feels)[] sees =
            [("panda", Pose.Head, Feeling.Hungry), ("owl", Pose.TakeAPhoto, Feeling.None), ("bear", Pose.Ears, Feeling.Scared), ("mouse", Pose.Dance, Feeling.Happy), ("fox", Pose.Jump, Feeling.Surprised)];
        // The friends in sees are taken by the number of the page. With more seats than friends,
        // sees[i] would be out of range.
        return Scene(part, seats.Select((s, i) =>
        {
            // On even pages the friend stands at -600 and the seat stays where it is. On odd pages
            // the friend stands at 600 and the group goes 460 to the left: the flower at 230 lands
            // at -230, away from the friend.
            var (stands, aside) = i % 2 == 0 ? (-600, 0) : (600, -460);
            // The two children are the flight and the rest, and C4_L15_V3 finds them by position.
            // The flight takes the second from 0 to 1, so it is over when the views change.
            return new Node("page")
            {
                With =
                {
                    s.Where([Friend(sees[i].Who, stands, Pose.Point, 1.25f, -430), AsOne(s.Seat, Pic(s.Insect, -150, 330, 270).Moves(520, 320, 0, 1)).At(aside, 0)]),
                    Later(s.Where([Friend(sees[i].Who, stands, sees[i].Does, 1.25f, -430).Feels(sees[i].Feels), AsOne(s.Then, Pic(s.Insect, s.At.X, s.At.Y, 330).Trembles(.3f)).At(aside, 0)])),
                },
            }.Fill();
        }));
    }

    // Who is on whose nose? The middle page is a small play, and its four lines follow what happens.
    public Node V4()
    {
        // The third text is a single blank on purpose: C4_L15_V4 compares with exactly this and
        // then shows its own four texts on that page. An empty text or two blanks would not start
        // them.
        var part = new C4_L15_V4
        {
            contentList =
            [
                "Shh! There is a fly on the melon.",
                "It's flying! Now it's on your nose, Bear!",
                " ",
                "Thank you! Now we can eat. … Fox! Don't move!",
            ],
        };
        // Set in a second step because it reads the texts of part. There must be one clip for each
        // text, also for the blank one, which gets a tune.
        part.clipList =
        [
            Spoken(part.contentList[0], "fox"),
            Spoken(part.contentList[1], "fox"),
            "tune@bell:-:8",
            Spoken(part.contentList[3], "bear"),
        ];
        // Table and melon share x, so they move together. The fly on the first page is placed
        // apart and uses the same 40.
        static Node Melon(float x) => AsOne(Table(x, -430, 560, 200, "#FFE3A0"), Pic("🍉", x, -110, 300));
        static Node Bear(float x) => Friend("bear", x, Pose.Stand, 1.35f, -480);
        // On the third page the texts of C4_L15_V4 change at 0, 1, 4 and 6 seconds, and the voices
        // start at .05, 1.25, 4 and 6. The fly falls from 2.6 to 3.3, between the fan's first
        // swing and the question at 4. It is placed by hand for Bear at -450, so both must move
        // together. On the pages beside it a loose fly arrives and leaves at the very moment
        // OnTheNose shows the other: .4 + .9 = 1.3 for Bear, .6 + 1 = 1.6 for Fox.
        return Scene(part,
            View(Place.Beach, 1.3f, 0, 40,
                Friend("bear", -560, Pose.Listen, 1.2f, -430),
                Friend("fox", 640, Pose.Hush, 1.2f, -430).Feels(Feeling.Surprised),
                Melon(40),
                Pic(Fly, 40, 90, 230).Trembles(.5f).Trembles(1.8f)),
            View(Place.Beach, 1.7f, 200, 40,
                Friend("fox", -640, Pose.Point, 1.3f, -560).FacingRight().Feels(Feeling.Surprised),
                // He has felt nothing yet.
                OnTheNose(Fly, Friend("bear", 230, Pose.Eat, 1.75f, -780, "🍉").Feels(Feeling.Yummy), 1.3f),
                Pic(Fly, -200, 400, 260).Moves(230, 150, .4f, .9f).Leaves(1.3f)),
            View(Place.Beach, 1.4f, -200, 40,
                Bear(-450).Sounds(Spoken("Kill it.", "bear"), .05f).Sounds(Spoken("Is it dead?", "bear"), 4).Does(Pose.Cheer, 6.6f),
                Friend("fox", 560, Pose.Stand, 1.2f, -430).Does(Pose.Point, 1.6f).Sounds(Spoken("Okay. Don't move!", "fox"), 1.25f).Sounds(Spoken("Yes, it is dead.", "fox"), 6),
                Pic("🪭", 205, 110, 330).Comes(1.6f).Wobbles(18, 2.2f).Wobbles(18, 2.9f),
                // It only sleeps, as one sees on the next page.
                Pic("💨", -60, 110, 230).Comes(2.4f).Leaves(3.6f), Pic(Fly, -382, 100, 170).Moves(60, -330, 2.6f, .7f).Turns(-540, 2.6f, .7f).Sounds("fx:whoosh", 2.6f)),
            View(Place.Beach, Mood.Evening, 1.6f, 0, 40,
                Friend("bear", -520, Pose.Eat, 1.45f, -560, "🍉").Does(Pose.Point, 2.4f).Feels(Feeling.Surprised, 2.4f),
                OnTheNose(Fly, Friend("fox", 380, Pose.Hold, 1.5f, -600, "🍉").Feels(Feeling.Surprised, 2.4f), 1.6f),
                Pic(Fly, 1100, 400, 230).Moves(360, 170, .6f, 1).Leaves(1.6f)));
    }

    // A hat that crawls, and likes ice cream.
    public Node V5()
    {
        // It gets dark while they talk.
        static Node Camp(float zoom, float x, params IEnumerable<IPiece?> there) => View(Place.CampSite, Mood.Evening, zoom, x, 40, there);
        // The hat hangs on Fox's face, so it follows each pose and size. Heights there count
        // downwards: a nose is at .1, the hat at -.56, and the ice cream of the last picture at
        // -.9, on top of it. A bigger Fox needs a lower foot to keep his head in view, as with 1.8
        // and -920.
        static Node Fox(float x, Pose pose, float size = 1.25f, Sprite? holds = null, float foot = NearFeet, string hat = "sleeping beetle") => Friend("fox", x, pose, size, foot, holds).OnFace(Pic(hat, 0, 0, 0), -.56f, .5f);
        // The first view has no line; after it each line brings its own picture. The first four
        // use Camp with its evening, and from the fly on the night is written out in each view.
        return TalkInPictures(
            View(Place.CampSite, Mood.Night, 1.7f, 0, 40, Friend("fox", -430, Pose.Shrug, 1.3f, NearFeet).Feels(Feeling.Surprised), Pic(Beetle, 330, -190, 520), Pic("🍦", 330, 125, 330).Turned(180)),
            ("jun surprised", "Don't move, Fox! There is a beetle on your head.", Camp(1.2f, 0, Friend("jun", -500, Pose.Point, 1.2f, NearFeet), Fox(380, Pose.Stand), Pic("campfire", -60, -310, 300))),
            ("fox scared", "Is it big? Does it bite?", Camp(2, 200, Fox(0, Pose.Mouth, 1.55f, foot: -740).Feels(Feeling.Scared).Looks(0, -8))),
            ("jun laughs", "No, it's asleep. It looks like a hat.", Camp(1.8f, -200, Friend("jun", -580, Pose.Laugh, 1.35f, NearFeet), Fox(230, Pose.Stand, 1.8f, foot: -920).Looks(0, -8), Pic("💤", 590, 330, 230).Comes(.5f))),
            ("fox proud", "Then it's my new hat!", Camp(1.4f, 0, Fox(-330, Pose.Comb, 1.25f), Friend("jun", 420, Pose.Clap, 1.25f, NearFeet), Pic("✨", 60, 300, 230).Comes(.4f))),
            ("jun surprised", "Now there is a fly on your ice cream!", View(Place.CampSite, Mood.Night, 1.8f, 300, 40, Fox(400, Pose.Hold, 1.25f, "🍦").Feels(Feeling.Surprised),
                Pic(Fly, 100, 210, 300).Trembles(.4f).Trembles(1.6f), Friend("jun", -480, Pose.Point, 1.25f, NearFeet))),
            ("fox angry", "Shoo! Nobody eats my ice cream!", View(Place.CampSite, Mood.Night, 1.5f, -200, Fox(-330, Pose.Shout, 1.25f), Pic(Fly, 330, 60, 330).Moves(640, 300, .5f, 1.6f).Turns(-360, .5f, 1.6f), Pic("💨", 130, -60, 280))),
            ("jun", "But your hat can stay?", View(Place.CampSite, Mood.Night, 1.3f, Friend("jun", -420, Pose.Think, 1.35f, NearFeet), Fox(400, Pose.Eat, 1.25f, "🍦").Feels(Feeling.Yummy))),
            // It has woken up.
            ("fox content", "Of course! A hat doesn't eat ice cream.", View(Place.CampSite, Mood.Night, 1.6f, 200, Fox(-60, Pose.Promise, 1.25f, foot: -560, hat: Beetle).Feels(Feeling.Content)
                .OnFace(Pic("🍦", 0, 0, 0).Turned(180), -.9f, .45f), Friend("jun", 600, Pose.Laugh, 1.1f, NearFeet))));
    }

    public Node V6()
    {
        // The play is built first and then rearranged, since the groups looked up below exist only
        // after that. Their keys, "excercise" too, must be spelled as they are.
        var play = ShadowsOfAll();
        // All lanterns hang below the rope, with room between them.
        foreach (var name in new[] { "shadows", "besides" })
        {
            // Both groups get the same zoom and the same shift. Lanterns takes the scale of
            // "shadows" for every lantern, so with another zoom for "besides" the last two would
            // no longer fit their shadows.
            var shadows = play["excercise"][name];
            (shadows.Zoom, shadows.Position) = (.86f, shadows.Position + new Vector2(90, -45));
        }
        // Three of them stand in front, below the lanterns.
        var guests = play["excercise"]["guests"];
        // If one of them isn't there, nothing happens.
        foreach (var name in new[] { "jun", "bear" }) guests.Child(name)?.Destroy();
        // Unlike the two above, these three must be among the guests. They stand on one line at
        // -430, spread evenly from -540 to 540.
        foreach (var (name, x, size) in new[] { ("mouse", -540, 1.85f), ("owl", 0, 1.4f), ("pip", 540, 1.45f) }) (guests[name].Position, guests[name].Zoom) = (new(x, -430), size);
        return play;
    }

    /// <summary>
    /// The sentences are found by name, but riddles and told pages go by position, so all must keep
    /// the order beetle, mosquito, cockroach, cricket, fly. Lanterns pairs its children with the
    /// five shadows and then the two others, hence Words.Length + 2 = 7; with fewer, the last would
    /// hang without light. Sees shifts its view by the length of the word: 140 for "cockroach",
    /// -220 for "fly".
    /// </summary>
    Node ShadowsOfAll() => Shadows(Words.Saying(
        ("beetle", "The beetle is as round as a button."),
        ("mosquito", "The mosquito has very long, thin legs."),
        ("cockroach", "The cockroach has two long feelers on its head."),
        ("cricket", "The cricket has strong legs for long jumps."),
        ("fly", "The fly has big eyes and two wings.")), besides: ["🐌", "🦋"], riddles:
        [
            "It's as round as a button. Which shadow is it?",
            "Bzzz! It has very long, thin legs.",
            "It's long, and it runs fast. Where does it go?",
            "It has strong legs for jumping.",
            "Buzz! It likes cake. Where is its shadow?",
        ])
        .ToldOn(
            Sees("beetle", new(Place.LivingRoom), Friend("mouse", -700, Pose.Think, 1.2f, Low), Button(-330, -290), Button(480, -290), Pic(Beetle, -700, -170, 460).Floating().Moves(80, -170, .3f, 1.6f).Turns(-720, .3f, 1.6f)),
            Sees("mosquito", new(Place.Bedroom, Mood.Evening), Pic(Mosquito, 60, -20, 900).Trembles(1).Trembles(2.6f), Friend("mouse", 60, Pose.PointUp, .62f, Low).Feels(Feeling.Surprised)),
            Sees("cockroach", new(Place.Bathroom), Friend("mouse", -560, Pose.Sneeze, 1.25f, Low).FacingRight(), Pic(Cockroach, 330, -110, 640).Floating().Turned(60).Wobbles(6, .4f).Wobbles(6, 1.4f)),
            Sees("cricket", new(Place.Garden), Friend("mouse", 0, Pose.Eyes, .9f, Low), Pic(Cricket, -700, -250, 480).Floating().Moves(0, 240, .5f, .8f).Moves(640, -230, 2.9f, .8f)),
            Sees("fly", new(Place.Kitchen), Friend("mouse", -640, Pose.Mouth, 1.25f, Low).FacingRight(), Pic(Fly, 230, -60, 820).Wobbles(5, .4f).Wobbles(5, 1.4f)))
        .In(Mood.Night).WithoutCards(
            Cord("#FFE9B0", 9, new(-1000, 440), new(0, 420), new(1000, 440)),
            AsOne([new Lanterns(), .. Enumerable.Range(0, Words.Length + 2).Select(_ => AsOne(
                Oval(0, 0, 400, 400, "#FFF0A038"),
                Oval(0, 0, 336, 346, "#FFFBE0", "#FFD873"),
                Box(0, 176, 130, 28, 10, "#E0A36B", "#B5754A"),
                Box(0, -176, 110, 24, 10, "#E0A36B", "#B5754A")))]));

    /// <summary>
    /// Height of the mouse's feet on the told pages, one value so that she stands equally low on
    /// each.
    /// </summary>
    const float Low = -420;

    // It does what is told about it, and Mouse finds out.
    static Node Sees(string word, Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.4f, word.Length * 60 - 400, 60, [Sign(word, 500, 400, 100), .. there]);
}
