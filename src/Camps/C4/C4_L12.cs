/*
 * Supplies a lesson about helping in the house: plain data (places, hosts, words, phrases, a tale)
 * and three methods that build trees of nodes. V1 pairs spoken lines with pictures, V2 plays a
 * kitchen talk between Mum and Fox, and V3 turns five jobs into scenes whose helper gets a script
 * with a before and an after state. Paint runs when the module loads and registers drawings under
 * names. The data and the scenes ask for drawings by those same strings, so a name has to change
 * everywhere at once.
 */
namespace Kestova.Camps;

/// <summary>Grandma is coming with a friend, and everybody helps to clean the house, each a little too much. Only the cat sleeps, and the friend is covered in mud.</summary>
public sealed partial class C4_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Can you help me?", "🧹");

    /// <summary>
    /// Built anew on each read, like the other array properties here. It holds eight entries, as
    /// many as Hosts, and a place may come more than once: the garden stands in it three times.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.Garden,
        Place.Room,
        Place.Bathroom,
        Place.Garden,
        Place.Kitchen,
        Place.Garden,
    ];

    public override string[] Hosts => ["mum", "pip", "mum", "pip", "panda", "owl", "mum", "mum"];

    const string Broom = "🧹", Plant = "🪴";

    /// <summary>
    /// A word takes a name, a picture and an example sentence. The picture may be an emoji or the
    /// name of a drawing: "wet washing" and "fox and pip help" are both registered in Paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("broom", Broom, "I'm sweeping the floor with a broom."),
        new("plant", Plant, "The plant wants water."),
        new("dishes", "🍽️", "<by=panda>I wash the dishes after lunch."),
        new("washing", washing, "The washing is wet. It's hanging in the sun."),
        new("help", "fox and pip help", "<by=fox>Can you help me?"),
    ];

    /// <summary>
    /// Both phrases return in V3: the first is word for word Mum's request in the first job, and
    /// "Okay" is what the helper says. A new wording here needs the same change there.
    /// </summary>
    public override Phrase[] Phrases => [("Please water the plants.", "doing/mei/Water"), ("Okay!", "👍")];

    public override Phrase[] Tale => ["Grandma is coming with a friend, and everybody helps Mum.", "Now the house is clean. The cat is keeping the towels warm.", "Knock, knock! Grandma's friend is covered in mud."];

    /// <summary>
    /// Paint registers a drawing under each of these names, and washing also serves Words, V1 and
    /// V3. Names such as "clean plate" are written out as literals wherever they are used, so the
    /// compiler won't notice when one is misspelt.
    /// </summary>
    const string washing = "wet washing", catsBasket = "cat's basket";

    /// <summary>
    /// Three groups of three pictures, each with a speaker, a line and the view that goes with it.
    /// Effects are timed by start and length: the plant moves and grows from .2 for 1.2, so both
    /// end at 1.4, and the cat comes at 1.3, just before the growing stops. Change one of these
    /// numbers and the others have to follow. Crumbs(200, 9) spreads its pieces 130 apart around
    /// the middle one, from -520 to 520, before Sized enlarges them.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("mum worried", "Grandma is coming, and her friend, too! And look at this house!", View(Place.LivingRoom, 1.3f, 0, 40,
                Pic("thirsty plant", 800, -170, 480), Crumbs(200, 9).Sized(1.3f).At(200, -370), Tower(380, 740), Cat(380, 300, 300), Friend("mum", -420, Pose.Head, 1.65f, -620).Feels(Feeling.Worried))),
            ("mum worried", "Oh dear! Can you help me?", View(Place.LivingRoom, 1.7f, -300, 40, Friend("mum", 0, Pose.Beg, 1.9f, -760).Feels(Feeling.Worried))),
            ("pip happy", "Yes! We can help.", View(Place.LivingRoom, 1.5f, 200, 40,
                Friend("fox", -600, Pose.Hold, 1.4f, NearFeet, yellowSponge), Friend("pip", 0, Pose.Cheer, 1.6f, NearFeet), Friend("bear", 600, Pose.Hold, 1.4f, NearFeet, "watering-can", "sleeping-cat"))),
        ],
        [
            ("pip", "I'm sweeping the floor with the broom. Swish, swish!", View(Place.LivingRoom, 1.6f, -200, 40,
                Friend("pip", -330, Pose.Sweep, 1.7f, NearFeet).FacingRight(), Friend("fox", 520, Pose.Sneeze, 1.35f, NearFeet), Dust(330, -260, 900), Dust(720, -60, 700))),
            ("fox happy", "I'm washing the dishes. So many bubbles!", Kitchen(1.4f, 0, Friend("fox", -300, Pose.Cheer, 1.7f, -520),
                Pic("clean plate", 330, -20, 360).Floating().Turned(14), Foam(-430), Oval(400, -230, 640, 170, "#FFFFFF", "#BFD0EA"),
                Oval(400, -215, 460, 100, "#DCE8FA", "#FFFFFF"), Cat(400, -70, 440), Pic("🫧", -720, 200, 330).Comes(.3f),
                Pic("🫧", 700, 300, 300).Comes(.6f))),
            ("bear surprised", "I'm watering the plant. Oh! It's growing and growing!", View(Place.Garden, Mood.Evening, 1.4f, -200, 40,
                Friend("bear", -560, Pose.Hold, 1.3f, NearFeet, "watering-can").Feels(Feeling.Surprised), Pic(Plant, 260, -190, 480).Moves(260, -20, .2f, 1.2f).Grows(2, .2f, 1.2f), Cat(470, 345, 270).Comes(1.3f))),
        ],
        [
            ("rabbit surprised", "I'm hanging up the washing. Oh no! I'm hanging, too!", View(Place.Hills, Mood.Evening, 1.3f, 100, 40,
                Pic(washing, 0, 20, 1080), Friend("rabbit", 60, Pose.WakeUp, 1, -230).Meant().Feels(Feeling.Surprised).Wobbles(5, .3f).Wobbles(5, 1.1f), Pic("🧺", -700, -250, 400), Cat(-700, -60, 300))),
            ("mum", "And the cat? What is she doing?", View(Place.Bathroom, 1.4f, 0, 40, Friend("mum", -420, Pose.Think, 1.4f, NearFeet), Towels(430, 5, 560), Cat(430, 10, 480))),
            ("pip happy", "She's helping, too. She's keeping the towels warm!", View(Place.Bathroom, 2, -300, 40,
                Towels(150, 3, 900), Cat(150, 90, 760), Pic("💤", 560, 330, 260).Comes(.4f), Friend("pip", -760, Pose.Hush, 1.3f, -520))),
        ]);

    // What lies on the floor.
    static Node Crumbs(float x, int count) => Group("crumbs", x, -300, 0, 0,
        Enumerable.Range(0, count).Select(i => Pic(i % 3 == 0 ? "🍪" : "biscuit crumbs",
            (i - count / 2) * 130,
            i * 47 % 70 - 30, i % 3 == 0 ? 90 : 140)));

    // The longest tongue in the house washes up.
    public Node V2()
    {
        // The tongue is made without a place or size of its own, since OnFace is given .72 and the
        // wanted size instead. The other pictures place the tongue by fixed coordinates, so moving
        // the cat or the fox there means moving the tongue by hand as well.
        static Node Licks(Node fox, float size) => fox.OnFace(Pic("long tongue", 0, 0, 0), .72f, size);
        // The first picture has no speaker and no line; the eight after it are tuples of speaker,
        // line and picture. During the talk the light goes from the plain kitchen through evening
        // to night, so a picture put in between should take the mood of its neighbours.
        return TalkInPictures(
            // Somebody has learnt it from him.
            Kitchen(Mood.Night, 1.5f, 0, Tower(60, 700), Friend("🐈", -460, Pose.Sit, 1.5f, NearFeet), Pic("long tongue", -404, -300, 240), Friend("fox", 560, Pose.Laugh, 1.4f, NearFeet)),
            ("mum", "Can you help me, Fox? Please wash the dishes.", Kitchen(1.2f, 0, Friend("mum", -560, Pose.Point, 1.2f, NearFeet), Tower(20, 640), Pic("🍰", 20, 230, 210), Friend("fox", 560, Pose.Stand, 1.2f, NearFeet))),
            ("fox hungry", "Okay! But there is cake on this plate.", Kitchen(2, -300, Friend("fox", -420, Pose.Mouth, 1.7f, -680).Feels(Feeling.Hungry), Pic("clean plate", 390, -130, 700).Floating(), Pic("🍰", 390, -60, 520))),
            ("mum laughs", "You can't wash a cake!", Kitchen(1.5f, 300, Friend("mum", -560, Pose.Laugh, 1.5f, -520),
                Friend("fox", 560, Pose.Wash, 1.4f, NearFeet), Pic("🍰", 210, 0, 260).Bobs(0, 40, .3f).Bobs(0, 40, 1), Pic("🫧", 120, 270, 260).Comes(.4f))),
            ("fox yummy", "No. But I can make it go away!", Kitchen(Mood.Evening, 1.7f, 0, Friend("fox", -60, Pose.Eat, 1.6f, -560, "🍰").Feels(Feeling.Yummy), Pic("✨", 420, 260, 260).Comes(1.2f))),
            ("mum", "And now the plate, please.", Kitchen(Mood.Evening, 1.4f, -200, Friend("mum", -480, Pose.Hold, 1.5f, -520, "clean plate"), Friend("fox", 420, Pose.Think, 1.4f, NearFeet))),
            ("fox yummy", "Okay! Slurp, slurp, slurp!", Kitchen(Mood.Evening, 2.2f, 200, Friend("fox", 0, Pose.Stand, 2.1f, -700).Feels(Feeling.Yummy),
                Pic("clean plate", -60, -290, 600), Pic("long tongue", -118, -170, 420).Wobbles(12, .3f).Wobbles(12, 1))),
            ("mum surprised", "That's so clean! But the soap is dry.", Kitchen(Mood.Night, 1.5f, 0, Friend("mum", -480, Pose.Mouth, 1.5f, -520), Table(260, NearFeet, 760, 200), Pic("clean plate", 160, 10, 480).Floating(), Pic("🧼", 500, -130, 230))),
            ("fox shy", "I don't need soap. I have a long tongue.", Kitchen(Mood.Night, 1.3f, -200, Tower(-330, 760), Licks(Friend("fox", 330, Pose.Shrug, 1.45f, -480).Feels(Feeling.Proud), .8f))));
    }

    // Whoever is asked walks in and does it.
    public Node V3()
    {
        (Backdrop Place, Node Mum, Node Before, Node After, string Who, Pose Does, Sprite? Tool, float X, string Line, string Answer)[] jobs =
        [
            (new(Place.Garden, Mood.Evening), Friend("mum", -620, Pose.Point, 1.3f, NearFeet), AsOne(Pic("thirsty plant", -170, -140, 580), Pic("thirsty plant", 170, -170, 500)),
                AsOne(Pic(Plant, -170, -110, 620), Pic(Plant, 160, -150, 540)), "fox", Pose.Water, null, 500, "Please water the plants.", "Drink, little plant!"),
            (new(Place.Kitchen) { Without = Furnishing.Table }, Friend("mum", -600, Pose.Head, 1.35f, NearFeet).Feels(Feeling.Worried), Tower(40, 820).Wobbles(3, .3f).Wobbles(3, 1.2f),
                AsOne(Pic("clean plate", -160, 0, 420).Floating().Turned(12), Pic("clean plate", 130, 60, 420).Turned(-9), Foam(-470)), "panda", Pose.Clap, null, 560, "Can you wash the dishes, please?", "I love bubbles!"),
            (new(Place.LivingRoom, Mood.Night), Friend("mum", -640, Pose.Mouth, 1.3f, NearFeet).Feels(Feeling.Surprised), Crumbs(0, 5).Sized(1.6f).At(40, -350),
                // Somebody is faster than the broom.
                AsOne(Friend("mouse", -110, Pose.Eat, 1.3f, NearFeet, "🍪").Feels(Feeling.Yummy)), "pip", Pose.Sweep, null, 420, "There are biscuits on the floor. Please sweep them up!", "Mouse, don't eat that!"),
            (new(Place.Hills, Mood.Evening), Friend("mum", -590, Pose.PointUp, 1.2f, NearFeet), Pic(washing, 150, -20, 980).Wobbles(4, .2f).Wobbles(4, 1.1f),
                AsOne(Pic("👕", -130, 60, 360).Turned(14), Pic("🧦", 150, 90, 300).Turned(-12), Pic("🧺", 20, -170, 620), Cat(20, 30, 330)), "rabbit", Pose.Cheer, null, 560, "The washing is dry. Can you bring it in?", "The cat is dry, too!"),
            (new(Place.Bedroom, Mood.Night), Friend("mum", -640, Pose.Ask, 1.3f, NearFeet), AsOne(Pic("🧸", -40, -130, 600), Pic("🚗", -330, -290, 360), Pic("⚽", 270, -290, 320)),
                // Somebody else has got in, too.
                AsOne(Pic("open-box", -20, -180, 700), Pic("🧸", -190, 50, 380), Pic("⚽", 210, -20, 240), Friend("🐁", 50, Pose.Wave, 1, -90).Floating().Meant(), Pic("front of the open box", -20, -180, 700).Floating()), "bear", Pose.Clap, null, 580, "Please put the toys in the box.", "You aren't a toy, Mouse!"),
        ];
        // The "Okay" is set once on the part and so shared by the five jobs. What differs travels
        // in the tuple: the request in Line, the helper in Who and the reply in Answer.
        var part = new C4_L12_V3 { man_audio = Spoken("Okay", "fox") };
        // The requests are collected in the order of jobs, the same order in which Scene gets its
        // pictures, so request and picture agree by position.
        Tell(part, [.. jobs.Select(j => ("mum", j.Line))]);
        // Select is lazy: the body runs when the sequence is walked, whereas the nodes inside jobs
        // were built once above. A second walk would hang those same nodes into new parents, so it
        // should be walked only once.
        return Scene(part, jobs.Select((j, i) =>
        {
            // An empty group that only marks a spot, at the same height as the helper. Helpers
            // start at 1050 and the targets lie between 420 and 580, so the way in is from the
            // right.
            var target = Group("target", j.X, NearFeet, 0, 0);
            var man = Later("man", Friend(j.Who, 1050, size: 1.4f, y: NearFeet));
            // The answer's bubble is part of the after state, so the reply belongs to the finished
            // job and can't show up without it.
            Node before = Group("before", 0, 0, 0, 0, j.Before), after = Later("after", AsOne(j.After, Answers(j.Who, j.Answer)));
            // The script hangs on the helper and holds references to the target and to both
            // states, so these have to be made first. Tool is null in all five jobs, and c_sprite
            // gets that null.
            man.Add(new C4_L12_V3_man { target = target, interval = .35f, c_sprite = j.Tool, does = j.Does, before = before, after = after });
            // The framing varies with the index: % and * bind before + and -, so the zoom goes
            // 1.2, 1.35, 1.5, 1.2, 1.35 and the shift goes -100, 200, -100, 200, -100.
            return View(j.Place, 1.2f + i % 3 * .15f, i % 2 * 300 - 100, 40, j.Mum, before, after, target, man);
        }));
    }

    // Said after the "Okay", in a bubble of one's own.
    static Node Answers(string who, string words)
    {
        var bubble = Says(words, -60, 405, 640);
        // Moves the bubble's child named "tip" to the right and below the bubble's origin, towards
        // the side where the helpers stand.
        bubble["tip"].Position = new(230, -90);
        // The words can be read from .05 on while the voice waits until .9, so a longer "Okay"
        // needs a larger second number.
        return bubble.Comes(.05f).Sounds(Spoken(words, who), .9f);
    }

    /// <summary>
    /// Built around 0, 0 and then moved as a whole by At, so oval and gleam stay together. The
    /// gleam's last value grows with the size, for example 7 at a size of 200, while the edge stays
    /// at 5.
    /// </summary>
    static Node Bubble(float x, float y, float size) => AsOne(Oval(0, 0, size, size, "#D6F0FF60", "#C9B8FF70").Edged(5, "#FFFFFFB0"), Gleam(new(size, size), .84f, size * .035f)).At(x, y);

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so the names are known
    /// by the time a scene asks for them. A module initializer has to be static, without parameters
    /// and not private, or the build fails.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(muddy, 512, canvas => ((Sprite)$"{muddy} stands").Paint(canvas, SKRect.Create(512, 512)));
        // One long box, carried by two.
        Sprite.Paint("fox and pip help", 512, () => Group("", 0, 0, 512, 512,
            Friend("fox", -130, Pose.Hold, .72f, -230).FacingRight(),
            Friend("pip", 140, Pose.Hold, .84f, -230),
            Flat("box", 5, -95, 500, 120, "#D9A06B", 14),
            Flat("tape", 5, -95, 500, 22, "#F3D3A2", 0)));
        // Pictures made from a Group count from the middle of the square with y upwards, so the
        // cat at 130 lies above the basket. The canvas callbacks count from the upper left corner
        // with y downwards, so numbers can't be carried over from one kind to the other.
        Sprite.Paint(catsBasket, 512, () => Group("", 0, 0, 512, 512, Pic("🧺", 0, -10, 500), Pic("sleeping-cat", 0, 130, 330)));
        // A line between two posts, in the wind.
        Sprite.Paint(washing, 512, canvas =>
        {
            // Path text needs a decimal point whatever the machine's language, because a comma
            // separates two numbers there. Invariant sees to that.
            foreach (var x in new[] { 20f, 492 }) Drawn.Line(canvas, FormattableString.Invariant($"M {x} 70 V 490"), "#A9704A", 24);
            // Sags from 96 at the posts to 123 in the middle, halfway to the control point at 150.
            // The clothes follow it: the trousers' middle is at x 285, where the line is at about
            // 122, and their y is 122.
            Drawn.Line(canvas, "M 20 96 Q 256 150 492 96", "#5C6A85", 9);
            foreach (var (thing, x, y, size, angle) in new[] { ("👕", 36f, 100f, 190f, 8f), ("👖", 190, 122, 190, 6), ("🧦", 350, 106, 140, 10) })
            {
                // Save and Restore keep each turn to its own garment. Without them the angles
                // would add up, and the trousers would hang at 14 degrees instead of 6.
                canvas.Save();
                // Turns about the middle of the upper edge, so the garment stays on the line while
                // its lower end swings to the right. For the shirt that point is x 36 + 95 = 131,
                // y 100.
                canvas.RotateDegrees(-angle, x + size / 2, y);
                ((Sprite)thing).Paint(canvas, SKRect.Create(x, y, size, size));
                canvas.Restore();
            }
        });
        // Crumbs uses this picture for the pieces whose index doesn't divide by 3, and a whole
        // biscuit for the rest: of five pieces, 1, 2 and 4 are crumbs.
        Sprite.Paint("biscuit crumbs", 512, canvas =>
        {
            foreach (var (x, y, size) in new[]
            {
                (90f, 330f, 34f),
                (180, 270, 52),
                (270, 350, 40),
                (350, 260, 30),
                (420, 340, 48),
                (230, 420, 26),
                (130, 420, 24),
                (340, 430, 34),
            })
            {
                canvas.Save();
                canvas.Translate(x, y);
                // Scale comes after Translate, so only the unit shape below is enlarged: the first
                // crumb reaches from 56 to 124 around x 90. The other way round, its position
                // would be multiplied by 34 as well.
                canvas.Scale(size);
                Drawn.Fill(canvas, "M -1 0 L -.3 -1 L 1 -.4 L .6 .7 L -.5 .6 Z", "#E0A25C", "#A8672E");
                canvas.Restore();
            }
        });
        Sprite.Paint("thirsty plant", 512, canvas =>
        {
            // Each stem starts at 256, 330, rises to about 190 and droops to 250 at x = bend. Its
            // leaf hangs from there down to 380 and is 28 wide to either side, so the one at 90
            // ends at 118, just clear of the pot's rim at 130.
            foreach (var (x, bend) in new[] { (196f, 90f), (236, 40), (276, 476), (316, 424) })
            {
                Drawn.Line(canvas, FormattableString.Invariant($"M 256 330 Q {x} 90 {bend} 250"), "#8FA04C", 18);
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {bend} 236 Q {bend - 56} 300 {bend} 380 Q {bend + 56} 300 {bend} 236 Z"),
                    "#B9BE5A", "#8C8F3B");
            }
            // The pot comes after the stems, because its rim from 300 to 350 has to cover the
            // point at 330 where they all begin.
            Drawn.Fill(canvas, "M 146 320 H 366 L 336 500 H 176 Z", "#E8875B", "#C05F38");
            Drawn.Fill(canvas, "M 130 300 H 382 V 350 H 130 Z", "#F2A27A", "#D9744A");
        });
        Sprite.Paint("clean plate", 512, canvas =>
        {
            // A circle takes two half arcs, since an arc that ends where it starts draws nothing.
            Drawn.Fill(canvas, "M 16 256 A 240 240 0 0 1 496 256 A 240 240 0 0 1 16 256 Z", "#FFFFFF", "#C9D8EE");
            // The inner circle shares the centre 256. The sparkle's rectangle is given as left,
            // top, right and bottom, so it is 212 wide, unlike SKRect.Create, which takes width
            // and height.
            Drawn.Fill(canvas, "M 96 256 A 160 160 0 0 1 416 256 A 160 160 0 0 1 96 256 Z", "#E9F2FF", "#FFFFFF");
            ((Sprite)"✨").Paint(canvas, new(150, 150, 362, 362));
        });
        Sprite.Paint("long tongue", 512, canvas =>
        {
            // The root is the straight edge at the top and the tip is the round end at 500, so the
            // picture hangs down from a mouth without being turned.
            Drawn.Fill(canvas, "M 196 10 H 316 V 400 Q 316 500 256 500 Q 196 500 196 400 Z", "#FF7F9C", "#F0527A");
            Drawn.Line(canvas, "M 256 20 V 420", "#D93F68", 10);
        });
    }
}
