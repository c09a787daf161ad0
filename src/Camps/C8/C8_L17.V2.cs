/*
 * Builds two sets of picture pages: V2 has seven sentences to complete, and WhatMouseSaw has six
 * questions answered by choosing a spot in a scene. Both describe a page twice, as it looks at
 * first and as it looks after the answer. What has to disappear is named by an Instead, which
 * points to the very node drawn before; the pieces listed after it take its place. Here, FullDoor
 * and EmptyBed supply parts for the spots.
 */
namespace Kestova.Camps;

// What is written in the bears' house, and what Mouse saw there.
public sealed partial class C8_L17
{
    /// <summary>
    /// The square brackets hold the right words, and the next argument lists the wrong ones, as
    /// with [sat] against "wrote, ran, jumped". The sentence after that uses the right words again.
    /// </summary>
    public Node V2()
    {
        // These nodes have names because the view and the Instead must share one instance; an
        // equal copy would leave the first one standing. foot, which is Daddy, has no Instead and
        // stays when the slippers are exchanged.
        Node slippers = Pic("slippers", 130, -190, 440).Wobbles(6, .3f).Wobbles(6, 1.3f), foot = Daddy(-430, Pose.Shrug, 1.35f, -420), cat = Friend("🐈", -430, Pose.Stand, 1.3f, -400), snowman = Pic(HalfASnowman, -20, -120, 620), dragon = Friend("🐉", -130, Pose.Eat, 1.5f, -400, BittenPepper),
            swimmer = Friend("panda", -430, Pose.Shoulders, 1.25f, -330).Wears(Clothes.Bathing).Feels(Feeling.Scared).Trembles(.3f), sad = Baby(-100, Pose.Cry, 2.2f, -420), asleep = Friend("mouse", -100, Pose.SleepInBed, 1.7f, -400);
        // The pieces after each View make up the changed picture, and later ones cover earlier
        // ones. The second snowman starts exactly where the first stood, at (-20, -120) and 620
        // large, so nothing jumps before it sinks to -300 and shrinks. The sea and its ice have no
        // Instead: the bathroom, framed with the same 1.3, 0, 60, covers them. In the same way the
        // owl's window lies over the one with the moon, so both need the same place and size.
        return AskOnPages(Place.Bedroom, "panda",
            ToRead("<by=bear>My slippers are moving! Is there [somebody] in them?", "ice, snow, water", "<by=bear>Somebody is in my slipper!", View(Place.Bedroom, 1.4f, 0, 60, foot, slippers),
                // She's in it up to her arms.
                new Instead { of = slippers }, Friend("mouse", 45, Pose.Wave, 1.05f, -180).Meant(), Pic("slippers", 130, -190, 440)),
            ToRead("The cat was tired. She looked round and [sat] down.", "wrote, ran, jumped", "The cat sat on the butter.", View(Place.Kitchen, 1.5f, 0, 60, cat, Pic("🧈", 110, -230, 460)),
                new Instead { of = cat }, Friend("🐈", 110, Pose.Sit, 1.2f, -215)),
            ToRead("<by=jun>Look at my snowman! Who [ate up] half of him?", "wrote to, put on, woke up", "<by=jun>The sun ate up my snowman.", View(Place.Snow, 1.3f, 0, 60, snowman, Friend("jun", -500, Pose.Shrug, 1.15f, -400).Feels(Feeling.Surprised)),
                Glowing("🌞", 0, 300, 400).Comes(.1f), new Instead { of = snowman }, Pic(HalfASnowman, -20, -120, 620).Moves(-20, -300, .3f, 1.4f).Grows(.45f, .3f, 1.4f), Oval(-20, -370, 600, 90, "#BDE8FF", "#8FCBF0")),
            ToRead("The dragon is taking a big bite. Ouch! It's [too hot]!", "too cold, just right, too small", "This pepper is too hot for a dragon.", View(Place.Kitchen, 1.4f, 0, 60, dragon),
                new Instead { of = dragon }, Friend("🐉", -330, Pose.Laugh, 1.4f, -400), Pic(BittenPepper, 200, -170, 420), Pic("💧", 60, 330, 230).Comes(.5f)),
            ToRead("I'm putting one toe into the water. Brr! It's [too cold]!", "too hot, too dry, just right", "The sea was too cold, so I swam in the bath.", View(Place.Beach, 1.3f, 0, 60, swimmer, Oval(480, -400, 1900, 470, "#3DA9C6", "#75D0D4"), Oval(-345, -290, 150, 34, "#FFFFFF90"), Pic("🧊", -150, -270, 190), Pic("🧊", 70, -220, 240), Pic("🧊", 330, -250, 280)),
                new Instead { of = swimmer }, Landscape(Place.Bathroom, 1.3f, 0, 60), Friend("panda", -230, Pose.Cheer, 1.15f, -190).Floating().Wears(Clothes.Bathing), Furniture("bath", -180, -240, 1.7f), Pic("rubber-duck", 150, 20, 190)),
            ToRead("<by=bear>Not too big, not too small! I want a hug that's [just right].", "too small, too big, too cold", "Your hug is just right.", View(Place.LivingRoom, 1.5f, 0, 60, sad),
                new Instead { of = sad }, Daddy(-330, Pose.Hug, 1.35f, -430), Baby(-40, Pose.Hug, 1.5f, -430).Feels(Feeling.Happy), Pic("❤️", -160, 400, 190).Comes(.4f)),
            ToRead("Knock, knock! What was that? Mouse [woke up].", "grew up, ate up, dressed up", "<by=mouse>I woke up, and it was still night!", View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, OpenWindow(-480, 170, 330, 360, new(Place.Hills, Mood.Night), Pic("🌕", 0, 30, 190)), asleep).Bare(Furnishing.All | Furnishing.Window),
                new Instead { of = asleep }, OpenWindow(-480, 170, 330, 360, new(Place.Hills, Mood.Night), Friend("owl", 0, Pose.Wave, .75f, -260).Meant()), Friend("mouse", -60, Pose.WakeUp, 1.6f, -400)));
    }

    /// <summary>
    /// Takes an x but no y, unlike Spot. The name is what a question's answer is compared with, and
    /// found holds what appears there, such as the broken chair and Goldilocks for "chair".
    /// </summary>
    static Node Here(string name, Sprite picture, float x, float size = 400, params IEnumerable<IPiece?> found) => Choices.Standing(name, picture, x, size, found);

    // They all came in at once.
    static Node FullDoor(float x) => AsOne(
        Box(x, -20, 660, 780, 26, "#C98E5C", "#A9704A"),
        Group("door", x, -40, 600, 730, new Mask { Radius = 12 }, Landscape(Place.Forest, .9f, 0, -60),
            Daddy(130, Pose.Stand, 1.1f, -345).Feels(Feeling.Surprised), Mummy(-160, Pose.Stand, 1.1f, -350).Feels(Feeling.Surprised), Baby(-10, Pose.Stand, .95f, -360)));

    // The bed in which she sleeps afterwards.
    static Node EmptyBed(float x) => AsOne(Pic("scenery/wooden bed", 0, 0, 900).Floating(), Pic("scenery/blanket", 190, 10, 420)).Sized(.65f).At(x, -220);

    /// <summary>
    /// Each entry gives the question, the name of the right spot, the scene and the closing words.
    /// The name must match a spot in that same scene letter for letter; the other spots are the
    /// wrong choices.
    /// </summary>
    static Node WhatMouseSaw()
    {
        // Baby stands in the scene itself and not in his spot, so that the Instead there can take
        // him away. That is why the spot begins with an empty AsOne: its first piece is what is
        // seen before the answer, and he is already in view.
        Node small = Baby(-270, Pose.Stand, 1.35f, -400);
        // Inside a spot the first piece is there from the start and the rest come with the answer:
        // first the empty window, then the same window with the girl running past. In the kitchen
        // she is added after the table's edge was drawn, so BehindTheTable has to cut her off, or
        // she would be in front of it. C8_L17_V4_quiz hides the mark it is given when a choice is
        // made.
        return ChangingPlace.OnPages(new C8_L17_V4_quiz(), Place.LivingRoom, "mouse",
            new("She was so tired! Where did she sleep?", "bed", View(Place.Bedroom, 1.3f, 0, 60,
                Spot("sofa", "🛋️", -620, -180, 560), Spot("bed", 0, -200, 600, 440, EmptyBed(0), Goldilocks(0, Pose.SleepInBed, 1.05f, -370)), Spot("armchair", Chair, 620, -170, 460)).Bare(), "Shh! She's dreaming of porridge."),
            new("It was small and brown, and it went crack! What was it?", "chair", View(Place.LivingRoom, 1.3f, 0, 60,
                Here("big chair", Chair, -620, 620), Spot("sofa", "🛋️", 60, -130, 680), Here("chair", SmallChair, 670, 330, Broken(780, -240, 350), Goldilocks(470, Pose.SitOnTheGround, .9f, -380).Feels(Feeling.Surprised))).Bare(), "Daddy Bear can mend it with glue."),
            new("Not the big bowl, not the middle one! Which one did she finish?", "small bowl", View(Place.Kitchen, 1.4f, 0, 60, TableEdge(Edge, "#FFC58A"),
                Spot("big bowl", Porridge, -530, -80, 680), Spot("middle bowl", Porridge, 110, -160, 480),
                Spot("small bowl", 620, -240, 320, 320, Pic(Porridge, 620, -240, 300), BehindTheTable(Goldilocks(620, Pose.Hold, 1.35f, -430, "🥄").Feels(Feeling.Yummy)), Pic("plain-bowl", 620, -260, 300))), "She ate it all up!"),
            new("Who was awake the whole time?", "mouse", View(Place.Bedroom, 1.2f, 0, 60,
                Spot("girl", -330, -170, 620, 440, Goldilocks(-330, Pose.SleepInBed, 1.2f, -380)),
                Spot("mouse", 250, -160, 340, 400, Hole(250, Pic("👀", 0, -20, 150)), Hole(250, Friend("mouse", 0, Pose.Eat, 1, -200, "🍿"))),
                Spot("cat", 690, -230, 400, 340, Friend("🐈", 690, Pose.Sleep, .9f, -380).Feels(Feeling.Asleep))).Bare(), "It was better than television!"),
            new("Who had no porridge and no chair?", "baby bear", View(Place.Forest, 1.2f, 0, 60,
                small, Spot("baby bear", -270, -110, 420, 560, AsOne(), new Instead { of = small }, Baby(-660, Pose.Cheer, 1.35f, -400), Goldilocks(-250, Pose.Hold, 1, -400, Porridge)),
                Spot("mummy", 170, -90, 400, 640, Mummy(170, Pose.Stand, 1.35f, -400)), Spot("daddy", 620, 0, 480, 800, Daddy(620, Pose.Stand, 1.35f, -400))), "Now he has a new friend, and she brought porridge."),
            new("The door was full of bears. How did she get out?", "window", View(Place.Bedroom, 1.2f, 0, 60,
                FullDoor(-620), Spot("hole", -90, -160, 300, 400, Hole(-90, Friend("mouse", 0, Pose.Point, .9f, -200).FacingRight())),
                Spot("window", 610, 190, 460, 440, OpenWindow(610, 190, 400, 370, new(Place.Forest)),
                    OpenWindow(610, 190, 400, 370, new(Place.Forest), Barefoot(-90, Pose.Run, .62f, -180).FacingRight().Moves(80, -180, .1f, 1.5f)),
                    Pic(Shoes, 310, -320, 230).Comes(.3f)),
                Here("bed", "🛏️", 730, 430)).Bare(Furnishing.All | Furnishing.Window), "Goodbye! She forgot her shoes."));
    }
}
