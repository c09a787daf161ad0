/*
 * Builds three scenes of a lesson as trees of nodes: a question game in the windows of a boot, a
 * riddle quiz with shadows on a leaf, and a hide and seek game that ends in a dance. The public
 * methods hand texts, pictures and answers to shared builders, then decorate the result or reach
 * into it by child name and change it in place. Small static helpers make fresh nodes for the
 * parts that recur. Names such as "bee" tie a figure, its place, its movements and the questions
 * about it together, so they have to be spelled alike throughout a scene.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Four of them live in an old boot, they watch shadows by night, and the spider makes something for everybody.
public sealed partial class C2_L19
{
    /// <summary>
    /// Positions count y upwards, but the paths in Cut and Stroke count it downwards: the shaft's
    /// -800 is its top edge, at -370 + 800 = 430 in the scene, and the sole lies near -370. Parts
    /// listed later cover earlier ones, which puts the cuff and the sole over the leather.
    /// </summary>
    static Node Boot() => Group("boot", -60, -370, 0, 0,
        Pic("smoke", 300, 690, 260).Floating(),
        Box(285, 470, 90, 260, 16, "#C98A6A", "#9A6048"),
        Cut("M -330 -800 L 190 -800 Q 180 -470 250 -420 Q 560 -400 740 -250 Q 880 -130 850 0 L -330 0 Q -370 -400 -330 -800 Z", 60, "#FF7A6B", "#D8404E"),
        Cut("M -360 -830 L 220 -830 L 206 -730 L -350 -730 Z", 40, "#FFD25C", "#F0A63A"),
        Box(260, -10, 1240, 70, 34, "#6C4A7E", "#4E3560"),
        Stroke("M -40 -420 Q 90 -330 230 -400", 14, "#B8303E"));

    /// <summary>
    /// The smaller, lighter oval has to come second: it covers the middle of the first and leaves a
    /// frame 25 wide on each side, (300 - 250) / 2.
    /// </summary>
    static Node Window(float x, float y) => AsOne(
        Oval(x, y, 300, 300, "#FFE9B8", "#E8B86A"),
        Oval(x, y, 250, 250, "#FFF6D0", "#FFD98A"));

    /// <summary>
    /// The windows array feeds both Placed, which seats the animals at size 290, and Window, which
    /// draws the 300 wide frames, so the two can't drift apart. Its points are scene coordinates
    /// and not the boot's own: the bee's (-130, 240) lies 70 left of and 610 above the boot's
    /// origin at (-60, -370). Whoever moves the boot must move these points by the same amount.
    /// </summary>
    public Node V5()
    {
        (string Name, float X, float Y)[] windows = [("bee", -130, 240), ("spider", -130, -90), ("caterpillar", 230, -150), ("butterfly", 550, -170)];
        // The names in windows, in the ShowsOff calls and in the answers all refer to the four
        // entries listed first. One question has two names in its answer, joined by a comma.
        return AskThem(Place.Garden,
        [
            ("bee", PictureOf("bee"), "Bzz! Yes, it's me!", "No, I'm a bee. Bzz!"),
            ("spider", PictureOf("spider"), "Yes, it's me! Hello!", "No, I'm a spider."),
            ("caterpillar", PictureOf("caterpillar"), "Yes, it's me! Yum, yum!", "No, I'm a caterpillar."),
            ("butterfly", PictureOf("butterfly"), "Yes, it's me! Look at me!", "No, I'm a butterfly."),
        ],
            ("Knock, knock! Are you the spider?", "spider"),
            ("Where is the bee?", "bee"),
            ("I have a leaf for the caterpillar.", "caterpillar"),
            ("Two of them can fly. Find one!", "bee,butterfly"),
            ("Now find the butterfly.", "butterfly"))
            .Placed([.. windows.Select(w => (w.Name, w.X, w.Y, 290f))])
            .ShowsOff("bee", 0, new(150, 60), new(0, 130), new(-150, 60))
            .ShowsOff("spider", 0, new(0, -60), new(0, 60), new(0, -60))
            .ShowsOff("caterpillar", -30, new(0, 90), new(0, 110), new(0, 90))
            .ShowsOff("butterfly", 0, new(0, 150), new(90, 240), new(-90, 240))
            .Lying(AsOne(
            [
                Landscape(new(Place.Garden, Mood.Evening), 1.5f, 200, 40),
                Blades(2, 800, -60, 900, Pink),
                Boot(),
                .. windows.Select(w => Window(w.X, w.Y)),
                // Whoever is at home has something for him, but the caterpillar eats his leaf.
                WithEachQuestion(
                    Bear(Pose.Ask).Looks(8, 3),
                    Bear(Pose.Wave).Wears(Clothes.Scarf).Feels(Feeling.Happy),
                    Bear(Pose.Hold, Leaf).Wears(Clothes.Scarf).Feels(Feeling.Happy),
                    Bear(Pose.Hold, Bitten).Wears(Clothes.Scarf).Feels(Feeling.Surprised),
                    Bear(Pose.Eat, "🍯").Wears(Clothes.Scarf).Feels(Feeling.Yummy)),
                Blades(1, -880, -520, 560, Pink),
                Near("wildflowers", 820, -440, 560).Lit(Pink),
            ]));

        // Pose and held thing vary while place and size stay fixed, so the bear keeps his spot
        // from picture to picture. WithEachQuestion gets five bears for the five questions, in the
        // same order: he has no scarf at the first, which is about the spider, and wears one from
        // the second on. The third holds the leaf for the caterpillar, and the fourth holds it
        // bitten.
        static Node Bear(Pose does, Sprite? holds = null) => Friend("bear", -690, does, 1.05f, -430, holds).FacingRight();
    }

    // Rabbit plays with shadows on a leaf in the moonlight, and who is meant sits in the first row.
    public Node V7()
    {
        // The order of these four riddles matters further down, where the seats are matched with
        // their animals by index.
        var scene = Riddles(
            (Taught("bee", "It's a bee!"), ["I can fly.", "I'm yellow and black.", "Who am I?"]),
            (Taught("caterpillar", "It's a caterpillar!"), ["I'm long and green.", "I eat leaves.", "Who am I?"]),
            (Taught("spider", "It's a spider!"), ["I don't have wings.", "I have eight legs.", "Who am I?"]),
            (Taught("butterfly", "It's a butterfly!"), ["I sleep, and then I can fly.", "I like flowers.", "Who am I?"]));
        // The panel's own card is made invisible, so that the leaf given to Lying at the end shows
        // in its place. The panel must have a Shape, or the next line fails on null.
        var card = scene["QuizPanel"].Get<Shape>()!;
        (card.Color, card.Shadow) = (Color.Clear, 0);
        // Who speaks moves, even as a shadow.
        Node Shadow(string who) => scene["QuizPanel"][who][0];
        // Three rounds of movement start at .2, 1.6 and 3 seconds, 1.4 apart. The longest, the
        // butterfly's, takes 1.15, so a round is over before the next begins.
        foreach (var at in new[] { .2f, 1.6f, 3 })
        {
            // The result is dropped, because Bobs changes the node itself. In the first round the
            // bee darts left at .2 and right at .6.
            Shadow("bee").Bobs(-70, 0, at, .2f).Bobs(70, 0, at + .4f, .2f);
            // Turns sets an angle and doesn't add to it, so the second call with 0 is what brings
            // the caterpillar level again.
            Shadow("caterpillar").Bobs(0, 40, at, .3f).Turns(-14, at, .3f).Turns(0, at + .3f, .3f);
            Shadow("spider").Bobs(0, 50, at, .4f);
            // Two wing beats: it shrinks to .75 and returns to 1, twice. In the first round the
            // steps start at .2, .5, .8 and 1.1.
            Shadow("butterfly").Grows(.75f, at, .25f).Grows(1, at + .3f, .25f).Grows(.75f, at + .6f, .25f).Grows(1, at + .9f, .25f);
        }
        // Each bursts out of the leaf in its own way.
        foreach (var (who, to, size) in new[] { ("bee", new Vector2(-560, 90), 1.1f), ("caterpillar", new(-40, 30), 1.7f), ("spider", new(0, -110), 1.6f), ("butterfly", new(-640, 130), 1.3f) })
        {
            // This is the animal's node named "right", a different child from the shadow at index
            // 0 that moved above.
            var right = scene["QuizPanel"][who]["right"];
            // Children[0] must be taken before the next line, which puts the hole at index 0 and
            // pushes the picture to 1. The picture grows from .3 to .8, travels from .4 to 1, and
            // wobbles at 1.1 when it has arrived.
            right.Children[0].Moves(to.X, to.Y, .4f, .6f).Grows(size, .3f, .5f).Wobbles(9, 1.1f);
            // Index 0 puts the torn hole behind the picture, since earlier children are drawn
            // first.
            right.Add(Cut("M -150 20 L -90 -60 L -120 -110 L -20 -90 L 40 -140 L 80 -70 L 160 -60 L 110 20 L 150 90 L 40 80 L -10 140 L -60 80 L -140 100 Z", 10, "#24507A", "#1B3358"), 0);
        }
        var seats = scene["ButtonPanel"];
        // Without the Row the seats can stand at the uneven places given to them in the loop.
        seats.Remove(seats.Get<Row>()!);
        foreach (var (i, seat) in seats.Children.Index())
        {
            // As with the card, the seat's own background becomes invisible; the mushroom takes
            // over as something to sit on.
            var shape = seat.Get<Shape>()!;
            (shape.Color, shape.Shadow) = (Color.Clear, 0);
            // The four seats land at x = -570, -195, 180 and 555, and the second and fourth stand
            // 24 higher.
            seat.Position = new(-570 + i * 375, i % 2 * 24);
            // This comes before the mushroom is added, so the search can only meet the seat's own
            // picture. First throws if no child has one. Destroying a child of the seat doesn't
            // disturb the loop, which walks the seats.
            seat.Children.First(c => c.Get<Picture>() is not null).Destroy();
            // Same order as the riddles: bee, caterpillar, spider, butterfly. The array has four
            // entries, so a fifth riddle needs a fifth one here, or the index runs past the end.
            var who = new[] { "🐝", "🐛", "🕷️", "🦋" }[i];
            Node Sits(Pose pose) => Friend(who, 0, pose, .72f, -75).Floating();
            // Sits is called twice because the quiet and the cheering figure are two separate
            // nodes.
            var (waits, does) = (Sits(Pose.Stand), Later(Sits(Pose.Cheer).Bobs(0, 130, .1f).Bobs(0, 130, .8f)));
            // The mushroom goes in first, so that both figures appear in front of it.
            seat.With(Pic("🍄", 0, -130, 250).Floating(), waits, does);
            // The component hangs on the seat's "right" node and refers to the two figures, which
            // are children of the seat itself.
            seat["right"].Add(new ComesAlive { Waits = waits, Does = does, Stays = false });
        }
        // Stem, leaf and veins are separate shapes with the same offset (130, 205), so a change to
        // one offset must be made to all three. The veins come last to lie on top of the leaf.
        return scene.Lying(AsOne(
            Landscape(new(Place.Forest, Mood.Night), 1.5f, 0, 60),
            Pic("soft light", 130, 220, 1300).Floating(),
            Stroke("M 440 -190 Q 560 -230 620 -400", 34, "#57A845").At(130, 205),
            Cut("M -480 190 Q -500 -110 -210 -230 Q 110 -340 480 -230 Q 500 100 210 220 Q -110 330 -480 190 Z", 20, "#E6FFB8", "#A6E87A").At(130, 205),
            Stroke("M -460 180 Q 0 60 460 -215 M -200 110 Q -220 0 -170 -130 M 60 20 Q 60 -110 120 -230 M -70 70 Q 70 140 190 130", 9, "#8FD66E").At(130, 205)));
    }

    // Hide and seek, while the spider's web grows. It is good for more than sitting in.
    public Node V8()
    {
        // One constant serves as the written text and as the key for the spoken clip, so that both
        // say the same.
        const string line = "Hide and seek! Where are my friends?";
        // The middle of the web, shared by its thread and the spider. The thread hangs from 560
        // and is 460 long, so it ends at 100, just inside the web.
        const float x = 60, y = 110;
        // The light tints the crowns and blades in front, while the mood goes to the landscape
        // behind them; both have to fit the same time of day.
        static Node Hour(Mood mood, Color light) => AsOne(
            Landscape(new(Place.Garden, mood), 1.3f, 100, 50),
            Near("crown", -330, 150, 1100).Lit(light),
            Near("crown", 460, 170, 1150).Lit(light),
            Blades(1, -860, -60, 800, light),
            Blades(3, 880, -60, 760, light));
        // Used in both states of the bee, so the flower stays where it was when the bee flies up.
        static Node Sunflower() => Pic("🌻", -720, -60, 620).Floating();
        static Node Flower() => Pic("🌷", 300, -220, 330);
        // Stands in front of Pip while he waits and is left out of his second state, so that he
        // comes into full view.
        static Node Grown() => Blades(2, 820, -430, 520);
        // Kept in a variable because it is needed twice: LooksFor is called on it, and WithCounter
        // takes it as well.
        var part = new C2_L19_V8 { start_str = line, start_clip = Spoken(line) };
        // Ten questions, ten skies and ten stages of the web must stay equal in number. Indexes 0
        // to 3 give day, 4 to 6 evening and 7 to 9 night, so the fifth question is the first in
        // the evening. The web's stages count from 1 instead. Eight hiders serve the ten
        // questions, since the bee and the caterpillar are asked for twice.
        return WithCounter(part.LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => i < 4 ? Hour(Mood.Day, Color.White) : i < 7 ? Hour(Mood.Evening, Pink) : Hour(Mood.Night, Blue))),
                Stroke("M 0 0 V 460", 7, "#FFFFFFE6").At(x, 560),
                Group("web", x, y, 0, 0, Enumerable.Range(1, 10).Select(i => Spun(i, 300).With(answer: i))),
            ],
            [
                Playing("spider", x, y, 300, 260, Friend("🕷️", x, Pose.Stand, .75f, y - 120).Floating(),
                    Friend("🕷️", x, Pose.Laugh, .8f, y - 120).Floating().Bobs(0, 120, .1f).Bobs(0, 120, .9f)).Nearer(),
                Playing("butterfly", -420, 330, 260, 220, Friend("🦋", -420, Pose.Sit, .65f, 240).Floating(),
                    Friend("🦋", -420, Pose.Cheer, .75f, 240).Floating().Bobs(-90, 40, .1f).Bobs(90, 40, .8f)).Nearer(),
                Playing("bee", -690, 160, 260, 250, AsOne(Friend("🐝", -690, Pose.Stand, .62f, 60).Floating(), Sunflower()),
                    Sunflower(), Friend("🐝", -690, Pose.Cheer, .7f, 130).Floating().Loops()).Nearer(),
                Playing("caterpillar", -330, -240, 380, 240, AsOne(Friend("🐛", -330, Pose.Stand, .85f, -370), Blades(2, -230, -420, 300)),
                    Friend("🐛", -330, Pose.Eat, 1, -370, Leaf)).Nearer(),
                Playing("leaf", 640, 190, 290, 290, Pic(Leaf, 640, 190, 320).Floating(),
                    Pic(Leaf, 640, 190, 320).Floating().Moves(560, 60, .1f, .5f).Moves(700, -40, .6f, .5f).Turns(200, .1f, 1)).Nearer(),
                Playing("flower", 300, -180, 220, 330, Flower(), Flower().Wobbles(16, .1f).Wobbles(16, .8f), Pic("💖", 420, 0, 130).Comes(.3f)).Nearer(),
                Playing("snail", 560, -250, 330, 260, AsOne(Friend("snail", 550, Pose.Stand, .9f, -390), Blades(1, 600, -440, 280)),
                    Friend("snail", 550, Pose.Wave, 1, -410)).Nearer(),
                Playing("pip", 830, -190, 230, 330, AsOne(Friend("pip", 820, Pose.Eyes, .75f, -420), Grown()),
                    Friend("pip", 800, Pose.Jump, .8f, -400).Feels(Feeling.Laughs)).Nearer(),
            ],
            ("It's yellow and black, like a little tiger.", "bee"),
            ("It eats, and it eats, and it eats.", "caterpillar"),
            ("Do you like spiders? Say hello!", "spider"),
            ("It's green, and it can't say hello.", "leaf"),
            ("Good morning! Now I have big red wings!", "butterfly"),
            ("My house is on my back. Who am I?", "snail"),
            ("Peep! I'm so hungry! Who am I?", "pip"),
            ("It can fly, and it sings: Bzz!", "bee"),
            ("It's pink, and it smells so good.", "flower"),
            ("It's long, and it has lots of little feet.", "caterpillar")), part, Jumping()).Ends("pip", "Thank you, Spider! Jump, friends, jump!");
    }

    static Node Jumping()
    {
        // Passes the node through five Bobs calls, .9 apart. Pip, who starts at .1, jumps at .1,
        // 1, 1.9, 2.8 and 3.7; each jumper has another start, so they don't move in step.
        static Node Jumps(Node who, float high, float at) => Enumerable.Range(0, 5).Aggregate(who, (w, i) => w.Bobs(0, high, at + i * .9f, .42f));
        var web = Web(0, -230, 620);
        // Wider and pressed to about a third of its height, the web looks like a mat lying under
        // the jumpers.
        web.Scale = new(1.25f, .34f);
        // The web is listed before the friends, so they jump in front of it. The spider stands
        // beside it at 730.
        return View(new(Place.Garden, Mood.Night), 1.4f, 0, 40,
            new Confetti(),
            Pic("🌕", -640, 260, 260).Floating(),
            Blades(1, -820, -160, 900, Blue),
            Blades(3, 840, -160, 900, Blue),
            web,
            Friend("🕷️", 730, Pose.Cheer, .8f, -330).Floating(),
            Jumps(Friend("pip", -60, Pose.Jump, .95f, -240).Feels(Feeling.Laughs).Floating(), 300, .1f),
            Jumps(Friend("🐛", 330, Pose.Cheer, .8f, -200).Floating(), 260, .5f),
            Jumps(Friend("snail", -430, Pose.Cheer, .8f, -230).Floating(), 200, .3f),
            Friend("🐝", 160, Pose.Cheer, .6f, 240).Floating(),
            Friend("🦋", -330, Pose.Cheer, .6f, 270).Floating());
    }
}
