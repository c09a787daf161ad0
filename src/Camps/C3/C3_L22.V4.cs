/*
 * Builds a dialogue scene about ten errands, with three spoken lines for each: a request, a yes
 * and a thank-you. V4 first sets up parallel arrays that all follow the order of `things`, then
 * hands the clickable shelf pictures, table pictures, thoughts and two animators to one C3_L22_V4
 * part, and last stacks everything in a kitchen scene. The line number drives the full-screen
 * pages: divided by three it gives the errand, and its remainder chooses the asking page, an empty
 * page or the thanking page. The boy's pages hang in his own group and are shown by motions that
 * carry the page's name.
 */
namespace Kestova.Camps;

// Mum calls, and Jun brings ten things in ten ways. Then the child finds them for him.
public sealed partial class C3_L22
{
    /// <summary>
    /// The index in `things` is the key to everything here: shelves, places, ways, helpers, asks
    /// and thanks must each hold an entry for it, in the same order. A missing entry in shelves,
    /// places, asks or thanks throws while the scene is built, but a missing helper goes unnoticed,
    /// because Zip stops at the shorter list and that guest page is simply not made.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Thanks)[] things =
        [
            ("soup", "🍲", "Thank you! Careful, it's hot!"),
            ("cake", "🍰", "Thank you! No, you can't eat it now."),
            ("water", "jug", "Thank you! Put it on the table."),
            ("glass", PictureOf("glass"), "Thank you, Jun!"),
            ("plate", PictureOf("plate"), "Thank you! It's very clean."),
            ("fork", PictureOf("fork"), "Thank you, Jun! Well done!"),
            ("napkin", PictureOf("napkin"), "Thank you! What a nice colour!"),
            ("chopsticks", "🥢", "Thank you! Grandpa needs them."),
            ("pie", PictureOf("pie"), "Thank you! It smells so good!"),
            ("ham", PictureOf("ham"), "Thank you! The table is ready!"),
        ];
        // Ten things give 30, the number of lines that the SelectMany below yields and of pages
        // that WithEachQuestion gets at the end. All three must change together if an errand ever
        // gets more or fewer than three lines.
        var part = new C3_L22_V4 { intersectionNo = things.Length * 3 };
        Tell(part,
        [
            .. things.SelectMany(t => new[]
            {
                ("mum", $"Can you bring the {t.Name}, please?"),
                ("jun", "Yes, I can!"),
                ("mum", t.Thanks),
            }),
        ]);
        (string Name, Node Page)[] ways =
        [
            // So slowly that a snail is faster.
            ("Soup", InTheKitchen(1.5f, 0, Mood.Day,
                Friend("jun", 130, Pose.Hold, 1.35f, -420).AtIt().Looks(0, -8).Feels(Feeling.Effort),
                Pic("🍲", 130, -170, 400).Trembles(.2f).Trembles(1),
                Friend("snail", -330, Pose.Stand, .8f, -400).Feels(Feeling.Laughs).Moves(-560, -400, 0, 2))),
            ("Cake", View(Place.LivingRoom, 1.6f, 300, 20,
                Friend("jun", 0, Pose.Carry, 1.6f, -500).AtIt().Feels(Feeling.Yummy).WithMoustache(Color.White),
                Pic("🍰", 0, -210, 420).Floating(), Pic("crumbs", 330, -400, 200))),
            ("Water", InTheKitchen(1.4f, -300, Mood.Day,
                Friend("jun", 0, Pose.Fly, .95f, -480).Feels(Feeling.Effort),
                Pic("jug", 0, 290, 330).Wobbles(9, .1f).Wobbles(9, .9f),
                Pic("💧", 210, 230, 90).Comes(.3f).Moves(290, -300, .3f, .5f),
                Pic("💧", -210, 230, 90).Comes(.9f).Moves(-290, -300, .9f, .5f))),
            // Behind it his face is larger.
            ("Glass", View(Place.LivingRoom, 1.7f, 200, 20,
                Friend("jun", 0, Pose.Hold, 1.7f, -640).AtIt().Feels(Feeling.Surprised),
                Pic(Glass, 0, 0, 950).Lit("#FFFFFFA8"))),
            ("Plate", InTheKitchen(1.3f, 0, Mood.Day,
                Friend("jun", 560, Pose.Run, 1.1f, -400).AtIt().Feels(Feeling.Scared),
                Pic(Plate, 60, -180, 430).Floating().Turns(700, 0, 2).Moves(-330, -180, 0, 2),
                Friend("🐁", -640, Pose.Run, 1, -400).AtIt().Feels(Feeling.Scared))),
            ("Fork", View(Place.LivingRoom, 1.8f, -300, 20,
                Friend("jun", 0, Pose.Head, 1.6f, -560).Feels(Feeling.Proud),
                Pic(Fork, 110, 300, 430).Turned(160).Bobs(0, -70, .1f, .4f).Bobs(0, -70, 1, .4f))),
            ("Napkin", InTheKitchen(1.3f, 300, Mood.Day,
                Pic(Napkin, 190, -130, 620).Turned(-12).Wobbles(5, .1f).Wobbles(5, .9f),
                Friend("jun", -60, Pose.Fly, 1.1f, -390).Feels(Feeling.Proud).Turned(10),
                Friend("🐁", 370, Pose.Cheer, .9f, 60).Floating())),
            ("Chopstick", View(Place.LivingRoom, 1.5f, -200, 20,
                Friend("jun", 0, Pose.Clap, 1.35f, -400).Feels(Feeling.Sings),
                Pic("scenery/open pot", 0, -290, 420).Floating(),
                Pic("🥢", 0, -30, 380).Turned(180).Bobs(0, -60, .1f, .3f).Bobs(0, -60, .7f, .3f).Bobs(0, -60, 1.3f, .3f),
                Pic("🎶", 480, 250, 230).Bobs(0, 50, .2f),
                Friend("🐈", -600, Pose.Cheer, .9f, -400))),
            // It leads him by his nose.
            ("Pie", InTheKitchen(1.5f, 200, Mood.Day,
                Pic(Pie, -480, -60, 500).Moves(-560, -60, 0, 2),
                Near("long cloud", -60, 60, 560),
                Friend("jun", 420, Pose.Fly, 1.1f, -370).Feels(Feeling.Content).Turned(16).Moves(330, -350, 0, 2))),
            ("Ham", View(Place.LivingRoom, Mood.Day, 1.3f,
                Pic(Ham, -70, 130, 560).Turned(30).Trembles(.3f),
                Friend("jun", -230, Pose.Walk, 1.1f, -410).AtIt().Feels(Feeling.Effort),
                Friend("🐕", 470, Pose.Run, 1.25f, -400).AtIt().Feels(Feeling.Hungry))),
        ];
        // When the child has found it, somebody else brings it, as only he can.
        Node[] helpers =
        [
            // He has fallen into it.
            View(Place.Bathroom, 1.4f, -200, 20,
                Pic("scenery/open pot", 0, -190, 900).Floating(), Friend("bear", 0, Pose.Cheer, 1.5f, -390).Feels(Feeling.Yummy).Wears(Clothes.Bathing), Pic("🥕", 250, -60, 200),
                Pic("scenery/open pot front", 0, -190, 900).Floating(), Pic("smoke", -560, 230, 330)),
            View(Place.Garden, 1.7f, 200, 20,
                Pic("🍰", 60, 20, 760).Floating().Moves(-100, 20, 0, 2).Wobbles(3, .1f),
                AsOne(SideBySide(5, 170).Select(at => Friend("🐜", at + 60, Pose.Run, .75f, -400).Moves(at - 100, -400, 0, 2)))),
            View(Place.Zoo, 1.3f, 0, 20,
                Friend("🐘", 230, Pose.Water, 1.5f, -430), AsOne(Pic("jug", -20, 300, 360), Pic("💦", -260, 230, 200)).Wobbles(5, .1f).Wobbles(5, 1)),
            View(Place.River, Mood.Evening, 1.6f, -200, 20,
                Friend("🐾🐸", 0, Pose.Sit, 1.2f, -330).Bobs(0, 90, .2f, .6f), Pic(Glass, 0, -60, 760).Floating().Bobs(0, 90, .2f, .6f).Lit("#FFFFFFC8")),
            View(Place.Snow, 1.3f, 200, 20,
                AsOne(Pic(Plate, 0, -230, 640).Floating(), Friend("🐧", 0, Pose.Sit, 1.5f, -230).Floating().Feels(Feeling.Happy)).Turned(-14).At(420, 130).Moves(-160, -40, 0, 1.8f),
                Pic("snowdrift", 640, -460, 900)),
            View(Place.Farm, Mood.Evening, 1.4f, 0, 20,
                AsOne(Pic(Fork, 0, 95, 1100).Turned(90), AsOne(SideBySide(3, 330).Select(at => Friend("🐿️", at, Pose.Carry, 1.1f, -400).Feels(Feeling.Effort)))).At(130, 0).Moves(-130, 0, 0, 2)),
            View(Place.Hills, 1.2f, 0, 20,
                AsOne(Pic(Napkin, 0, 210, 700), Cord(Color.White, 6, new(-290, 30), new(-60, -130)), Cord(Color.White, 6, new(290, 30), new(60, -130)), Friend("pip", 0, Pose.Cheer, 1.1f, -440)).At(0, 200).Moves(0, 0, 0, 1.8f)),
            View(Place.Mountains, Mood.Snow, 1.4f, 200, 20,
                AsOne(Pic("🥢", 0, -330, 900).Turned(-62).Floating(), Friend("panda", 0, Pose.Cheer, 1.45f, -340).Feels(Feeling.Happy)).Turned(10).At(230, 100).Moves(-130, 20, 0, 1.8f)),
            // It flies past the moon.
            View(Place.Hills, Mood.Night, 1.5f, 0, 20,
                Pic("🌕", 330, 130, 700), AsOne(Friend("mouse", 0, Pose.Wave, 1.2f, 30), Pic(Pie, 0, -40, 780)).At(-300, -60).Moves(130, 30, 0, 1.8f)),
            View(Place.Street, Mood.Night, 1.5f, -200, 20,
                Friend("🐕", 130, Pose.Run, 2, -440).Feels(Feeling.Happy), Pic(Ham, -330, -90, 560).Turned(30).Floating()),
        ];
        (string Name, Node Page)[] guestsGet = [.. ways.Zip(helpers, (way, page) => ($"{way.Name} for a guest", page))];
        // The boy's x at both ends of his walk. `here` is used for his first position and for the
        // first key of every motion, so changing it in only one of these places would make him
        // jump when a motion starts.
        const float there = 330, here = -420;
        // Tracks find their targets by name, so "jun" and the twenty page names must match nodes
        // in this group and stay different from each other; the guest pages get " for a guest"
        // added for that reason. ZakGo sets Shown to 0 on all the pages while he walks, and
        // reaches `there` at 1.7 of its 2 seconds. A page's own motion puts him back at `here`,
        // shows that page from 0 and has it hidden again at 1.95, before the motion ends. "-" is
        // not the name of any motion in the list.
        var boy = Group("boy", 0, 0, World.Width, World.Height,
        [
            Friend("jun", here, Pose.Wave, .86f, -480),
            .. ways.Concat(guestsGet).Select(w => Later(w.Name, w.Page)),
            part.zakAnimator = new Animator
            {
                First = "-",
                Motions =
                [
                    new() { Name = "ZakGo", Length = 2, Tracks = [Track.Of("jun", Moves.X, (0, here), (1.7f, there)), .. ways.Concat(guestsGet).Select(w => Track.Of(w.Name, Moves.Shown, (0, 0)))] },
                    .. ways.Concat(guestsGet).Select(w => new Motion { Name = w.Name, Length = 2, Tracks = [Track.Of("jun", Moves.X, (0, here)), Track.Of(w.Name, Moves.Shown, (0, 1), (1.95f, 0))] }),
                ],
            },
        ]);
        // The keys are fractions of the length, so one shape serves both speeds: with 1.6 seconds
        // she leans to -4 at 0.4, to 4 at 1.12 and is straight again at 1.6. It starts and ends at
        // 0, so repeating it or breaking off between nods leaves no jump.
        Motion Nod(string name, float seconds) => new()
        {
            Name = name,
            Length = seconds,
            Tracks = [Track.Of("mum", Moves.Turn, (0, 0), (seconds * .25f, -4), (seconds * .7f, 4), (seconds, 0))],
        };
        // The nod turns the node called "mum" in this group, so she must keep that name. The two
        // motions differ only in length, 1.6 and 0.8 seconds, and the part holds the animator so
        // that it can start them by name.
        var mother = Group("mother", 0, 0, 0, 0,
            Friend("mum", -760, Pose.Point, .95f),
            part.motherAnimator = new Animator { First = "-", Motions = [Nod("MotherLong", 1.6f), Nod("MotherShort", .8f)] });
        // On the shelves nothing stands in the order in which she asks.
        int[] shelves = [3, 8, 1, 6, 4, 0, 7, 2, 9, 5];
        // A shelf number gives the column by its remainder of 5 and the row by being under 5 or
        // not. Soup has 3, so x is -240 + 3 * 235 = 465 on the upper shelf at 398; cake has 8, the
        // same column at 202. The numbers must stay a permutation of 0 to 9, or two things share a
        // spot. The click passes i, the place in the asking order and not the place on the shelf.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            -240 + shelves[i] % 5 * 235, shelves[i] < 5 ? 398 : 202, 200, 185, new Shape { Color = Color.Clear },
            RightMark(190, 185),
            Pic(t.Picture, 0, 0, 190)).Calls(part.ClickItem, i))];
        // Two rows, and each thing has room.
        int[] places = [2, 7, 4, 9, 0, 5, 8, 1, 6, 3];
        // Even places form the row at y -185 and odd ones the row at y -50, and half the place
        // number, rounded down, is the column. Soup has place 2, so x is -150 + 235 = 85; cake has
        // 7, so x is -95 + 3 * 165 = 400. The list itself stays in the order of `things`, though
        // the scene adds it in two halves.
        part.itemsTableList = [.. things.Select((t, i) => Later(Pic(t.Picture, places[i] % 2 == 0 ? -150 + places[i] / 2 * 235 : -95 + places[i] / 2 * 165, places[i] % 2 == 0 ? -185 : -50, 210, new Springy())))];
        // Wherever she is busy, she thinks of something for the table.
        part.thoughtsList = [.. things.Select((t, i) => Pic(t.Picture, i % 2 == 0 ? 330 : -330, 190, 350).Wobbles(6, .3f).Wobbles(6, 1.2f))];
        // Puts a thought picture that was already made into its page, so call it once for each
        // thing: a second call with the same number would try to place the same node in two pages.
        Node Asks(int thing, Place where, Pose does, params IEnumerable<IPiece?> with)
        {
            // Even things have the thought on the right and mum on the left, odd things the other
            // way round. The x of ±330 in thoughtsList follows the same even and odd rule, and if
            // only one of them changed, the picture would leave its bubble.
            var side = thing % 2 == 0 ? 1 : -1;
            // The view's x goes through -150, 0 and 150, so thing 4 gets 0. The extras come after
            // mum but before the bubble, and the thought comes last so that the ovals do not cover
            // it.
            return View(where, 1.35f, thing % 3 * 150 - 150, 50,
            [
                Friend("mum", -360 * side, does, 1.35f, -450),
                .. with,
                Oval(330 * side, 190, 640, 480, "#FFFFFFF0", "#E3ECFBF0"), Oval(20 * side, 60, 90, 74, "#FFFFFFF0"), Oval(-60 * side, 20, 50, 42, "#FFFFFFF0"),
                part.thoughtsList[thing],
            ]);
        }
        // The number in a call must equal its position in this array: the page is fetched by
        // position, but the thought and the side come from the number. Extras have a fixed x that
        // is not mirrored with the side, as with thing 5, where mum is at 360 and the bicycle at
        // -300.
        Node[] asks =
        [
            Asks(0, Place.Bathroom, Pose.Comb), Asks(1, Place.Garden, Pose.Pick, Pic("🌷", 100, -330, 260)), Asks(2, Place.LivingRoom, Pose.Sweep),
            Asks(3, Place.Bedroom, Pose.Phone), Asks(4, Place.Kitchen, Pose.Cook), Asks(5, Place.Street, Pose.Wave, Pic("🚲", -300, -270, 420)),
            Asks(6, Place.LivingRoom, Pose.Dance, Pic("🎶", -760, 230, 200)), Asks(7, Place.Bathroom, Pose.BrushTeeth), Asks(8, Place.Garden, Pose.Water, Pic("🌻", 100, -250, 360)),
            Asks(9, Place.LivingRoom, Pose.PointUp, Pic("⏰", -330, -300, 300).Trembles(.2f)),
        ];
        // What becomes of each thing in her hands.
        static Node Thanks(Place where, float x, params IEnumerable<IPiece?> there) => View(where, Mood.Evening, 1.5f, x, 40, there);
        // Keeps her at y -480, which suits the table at the same height. Where she needs another
        // height, Friend is called directly, as for the mirror.
        static Node Mum(float x, Pose does, Feeling feels, float size = 1.5f, Sprite? holds = null) => Friend("mum", x, does, size, -480, holds).Feels(feels);
        // Fetched by position, so the order is that of `things`. Within a page later pieces lie
        // over earlier ones: the plate comes first, then the mask of 530 by 500 with radius 250
        // that cuts mum down to a round reflection, then the sparkle.
        Node[] thanks =
        [
            Thanks(Place.Kitchen, -200, Mum(-330, Pose.Mouth, Feeling.Spicy), Table(0, -480, 2150), Pic("🍲", 330, -5, 520).Floating(), Pic("smoke", 330, 330, 300).Grows(1.3f, .2f, 2)),
            Thanks(Place.Garden, 0, Mum(230, Pose.Hold, Feeling.Laughs, 1.35f, "🍰"), Friend("jun", -400, Pose.Jump, 1, -420).FacingRight().Feels(Feeling.Hungry)),
            Thanks(Place.LivingRoom, 200, Mum(-330, Pose.Eyes, Feeling.Surprised), Table(0, -480, 2150), Pic("jug", 330, -5, 520).Floating(), Pic("💦", -30, 230, 330), Pic("💧", -620, 160, 150)),
            // Somebody lives in it.
            Thanks(Place.Bedroom, -200, Mum(-380, Pose.Clap, Feeling.Happy, 1.3f), Pic(Glass, 360, -60, 900).Floating(), Friend("🐠", 360, Pose.Stand, 1.2f, -230)),
            // She sees herself in it.
            Thanks(Place.Kitchen, 0, Friend("jun", 0, Pose.Stand, 1.2f, -150).Floating().Feels(Feeling.Laughs).Looks(0, 8), Pic(Plate, 0, -120, 1000).Floating(),
                Group("mirror", 0, -115, 530, 500, new Mask { Radius = 250 }, Friend("mum", 0, Pose.Comb, 1.05f, -440).Feels(Feeling.Proud)),
                Pic("✨", 560, 230, 230).Comes(.2f)),
            Thanks(Place.Park, 200, Pic("scenery/bench", 0, -250, 900), Mum(0, Pose.Sit, Feeling.Yummy, 1.3f), Pic("cake on its way", -140, 20, 420), Pic("💛", 430, 230, 230).Comes(.2f)),
            Thanks(Place.LivingRoom, 0, Mum(0, Pose.Dance, Feeling.Happy, 1.2f), Pic(Napkin, 10, 330, 360), Friend("🐁", 560, Pose.Clap, 1, -400)),
            Thanks(Place.River, -200, Pic("🪵", 0, -350, 560), Friend("grandpa", 0, Pose.Sit, 1.5f, -480).Feels(Feeling.Yummy), Pic("noodles on its way", -150, 0, 460)),
            Thanks(Place.Garden, 200, Mum(-400, Pose.Nose, Feeling.Yummy, 1.35f), Pic("🪵", 360, -280, 480), Pic(Pie, 360, 0, 560), Near("long cloud", 0, 200, 460)),
            Thanks(Place.Kitchen, 0, Mum(330, Pose.Cheer, Feeling.Happy), Table(0, -480, 2150), Pic("🍲", -790, -80, 330), Pic(Pie, -450, -180, 330), Pic(Ham, -90, -90, 360), Pic("🍰", 720, -100, 330), new Confetti()),
        ];
        return On(Place.Kitchen, Scene(part,
        [
            Landscape(Place.Kitchen, 1.75f, -680, -60).Bare(),
            Plank(285, 300, 1360, 30),
            Plank(285, 104, 1360, 30),
            .. part.itemsList,
            mother,
            Table(330, -350, 1560),
            .. part.itemsTableList.Where((_, i) => places[i] % 2 == 1),
            .. part.itemsTableList.Where((_, i) => places[i] % 2 == 0),
            boy,
            WithEachQuestion(Enumerable.Range(0, things.Length * 3).Select(line => (line % 3) switch { 0 => asks[line / 3], 1 => AsOne(), _ => thanks[line / 3] })),
            part.wrongSign = WrongSign(140),
        ]));
    }
}
