/*
 * Builds the node for one scene in which Mum asks for ten things, Jun fetches them, and the child
 * then finds them on the shelf. The local array things sets the order, and spoken lines, carrying
 * pages, guest pages, thinking pages, thank-you pages, shelf items and table items all follow it
 * by index. Pages and motions are tied by name: a motion of the animator in boy shows the page
 * that bears its own name. V4 hands the animators, lists and sign to the C3_L22_V4 part as it
 * builds them, so they are filled before Scene is called with that part.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mum calls, and Jun brings ten things in ten ways. Then the child finds them for him.
public sealed partial class C3_L22
{
    /// <summary>
    /// To add or move a thing, change things, ways, served, places, asks and thanks together, since
    /// all six are matched by position. The numbers passed to Asks, Thanks and Large must follow as
    /// well, because they pick the picture and the side.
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
            ("fork", PictureOf("fork"), "Thank you! Good boy!"),
            ("napkin", PictureOf("napkin"), "Thank you! What a nice colour!"),
            ("chopsticks", "🥢", "Thank you! Grandpa needs them."),
            ("pie", PictureOf("pie"), "Thank you! It smells so good!"),
            ("ham", PictureOf("ham"), "Thank you! The table is ready!"),
        ];
        // Three lines are spoken for a thing, so ten things give 30, numbered 0 to 29.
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
                Pic("🍲", 130, -170, 400).Floating().Trembles(.2f).Trembles(1),
                Friend("snail", -330, Pose.Stand, .8f, -400).Feels(Feeling.Laughs).Moves(-560, -400, 0, 2))),
            ("Cake", AtHome(1.6f, 300, Mood.Day,
                Friend("jun", 0, Pose.Carry, 1.6f, -500).AtIt().Feels(Feeling.Yummy).WithMoustache(Color.White),
                Pic("🍰", 0, -210, 420).Floating(), Pic("crumbs", 330, -400, 200).Floating())),
            ("Water", InTheKitchen(1.4f, -300, Mood.Day,
                Friend("jun", 0, Pose.Fly, .95f, -480).Feels(Feeling.Effort),
                Pic("jug", 0, 290, 330).Floating().Wobbles(9, .1f).Wobbles(9, .9f),
                Pic("💧", 210, 230, 90).Comes(.3f).Moves(290, -300, .3f, .5f),
                Pic("💧", -210, 230, 90).Comes(.9f).Moves(-290, -300, .9f, .5f))),
            // Behind it his face is larger.
            ("Glass", AtHome(1.7f, 200, Mood.Day,
                Friend("jun", 0, Pose.Hold, 1.7f, -640).AtIt().Feels(Feeling.Surprised),
                Pic("glass", 0, 0, 950).Floating().Lit("#FFFFFFA8"))),
            ("Plate", InTheKitchen(1.3f, 0, Mood.Day,
                Friend("jun", 560, Pose.Run, 1.1f, -400).AtIt().Feels(Feeling.Scared),
                Pic("plate", 60, -180, 430).Floating().Turns(700, 0, 2).Moves(-330, -180, 0, 2),
                Friend("🐁", -640, Pose.Run, 1, -400).AtIt().Feels(Feeling.Scared))),
            ("Fork", AtHome(1.8f, -300, Mood.Day,
                Friend("jun", 0, Pose.Head, 1.6f, -560).Feels(Feeling.Proud),
                Pic("fork", 110, 300, 430).Turned(160).Floating().Bobs(0, -70, .1f, .4f).Bobs(0, -70, 1, .4f))),
            ("Napkin", InTheKitchen(1.3f, 300, Mood.Day,
                Pic("napkin", 190, -130, 620).Turned(-12).Floating().Wobbles(5, .1f).Wobbles(5, .9f),
                Friend("jun", -60, Pose.Fly, 1.1f, -390).Floating().Feels(Feeling.Proud).Turned(10),
                Friend("🐁", 370, Pose.Cheer, .9f, 60).Floating())),
            ("Chopstick", AtHome(1.5f, -200, Mood.Day,
                Friend("jun", 0, Pose.Drum, 1.3f, -420).Feels(Feeling.Sings),
                Pic("🎶", 480, 250, 230).Floating().Bobs(0, 50, .2f),
                Friend("🐈", -600, Pose.Cheer, .9f, -400))),
            // It leads him by his nose.
            ("Pie", InTheKitchen(1.5f, 200, Mood.Day,
                Pic("🥧", -480, -60, 500).Floating().Moves(-560, -60, 0, 2),
                Near("long cloud", -60, 60, 560),
                Friend("jun", 420, Pose.Fly, 1.1f, -370).Floating().Feels(Feeling.Content).Turned(16).Moves(330, -350, 0, 2))),
            ("Ham", AtHome(1.3f, 0, Mood.Day,
                Pic("🍖", -70, 130, 560).Turned(30).Floating().Trembles(.3f),
                Friend("jun", -230, Pose.Walk, 1.1f, -410).AtIt().Feels(Feeling.Effort),
                Friend("🐕", 470, Pose.Run, 1.25f, -400).AtIt().Feels(Feeling.Hungry))),
        ];
        // When the child has found it, a guest gets it and uses it at once.
        (string Who, Pose Does, Feeling Feels)[] served =
        [
            ("bear", Pose.Drink, Feeling.Yummy), ("mei", Pose.Eat, Feeling.Yummy), ("fox", Pose.Drink, Feeling.Happy), ("rabbit", Pose.Drink, Feeling.Happy), ("mouse", Pose.Hold, Feeling.Hungry),
            ("panda", Pose.Hold, Feeling.Hungry), ("grandma", Pose.Hold, Feeling.Laughs), ("grandpa", Pose.Hold, Feeling.Proud), ("pip", Pose.Eat, Feeling.Yummy), ("🐕", Pose.Eat, Feeling.Yummy),
        ];
        // Guest pages walk through these four rooms in turn, so thing 4 is back in the living
        // room, and the view shifts by -200, 0 or 200 with i % 3. Guest, thing and way are paired
        // by position, which gives names such as "Soup for a guest". The thing slides from 900 to
        // 200 and leaves at .6, the moment the guest gets it in hand, so it isn't seen twice.
        Place[] rooms = [Place.LivingRoom, Place.Garden, Place.Kitchen, Place.Park];
        (string Name, Node Page)[] guestsGet = [.. served.Zip(things, (guest, thing) => (guest, thing)).Select((g, i) => ($"{ways[i].Name} for a guest", View(new(rooms[i % rooms.Length], Mood.Evening), 1.6f, i % 3 * 200 - 200, 20,
            Friend(g.guest.Who, 0, Pose.Clap, IsSmall(g.guest.Who) || g.guest.Who == "🐕" ? 1.75f : 1.45f, -470).Does(g.guest.Does, .6f).Gets(g.thing.Picture, .6f).Feels(g.guest.Feels, .6f),
            Table(0, -600, 2150),
            Pic(g.thing.Picture, 900, 0, 460).Floating().Moves(200, 0, .1f, .5f).Leaves(.6f))))];
        // Jun's two x positions: here is where he waits, there is where he fetches the things.
        const float there = 330, here = -420;
        // The pages are children of this group, so it has the size of the world. Ten ways and ten
        // guest pages make 20 pages, and with ZakGo 21 motions. ZakGo sets Shown to 0 on all the
        // pages, so none stays up while Jun walks. A page's own motion puts Jun back at here,
        // shows the page from 0 and hides it at 1.95, just before its end at 2. The name "-"
        // belongs to no motion in the list.
        var boy = Group("boy", 0, 0, World.Width, World.Height,
        [
            Friend("jun", here, Pose.Wave, .86f),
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
        // The keys scale with the length: for 1.6 seconds Mum leans to -4 at .4, to 4 at 1.12 and
        // is upright at 1.6. Starting and ending at 0 lets nods follow one another without a jump.
        Motion Nod(string name, float seconds) => new()
        {
            Name = name,
            Length = seconds,
            Tracks = [Track.Of("mum", Moves.Turn, (0, 0), (seconds * .25f, -4), (seconds * .7f, 4), (seconds, 0))],
        };
        // The nods turn the child named "mum", so she and the animator belong in the same group.
        var mother = Group("mother", 0, 0, 0, 0,
            Friend("mum", -760, Pose.Point, .95f),
            part.motherAnimator = new Animator { First = "-", Motions = [Nod("MotherLong", 1.6f), Nod("MotherShort", .8f)] });
        // Five things stand in a row, 252 apart: thing 6 is i % 5 = 1 in the lower row, at x 27
        // and y 202. A picture of 190 at y 398 ends at 303, right by the plank at 300, so shelf
        // and items must be moved together. The index i goes to ClickItem and says which thing was
        // chosen.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            -225 + i % 5 * 252, i < 5 ? 398 : 202, 200, 185, new Shape { Color = Color.Clear },
            RightMark(190, 185),
            Pic(t.Picture, 0, 0, 190).Floating()).Calls(part.ClickItem, i))];
        // Two rows, and each thing has room.
        int[] places = [2, 7, 4, 9, 0, 5, 8, 1, 6, 3];
        // The numbers in places are a permutation of 0 to 9, so no two things share a spot. Even
        // spots are the front row at y -185, 235 apart, and odd ones the back row at y -50, 165
        // apart. Soup has spot 2 and lands at x 85 in front; cake has spot 7 and lands at x 400
        // behind.
        part.itemsTableList = [.. things.Select((t, i) => Later(Pic(t.Picture, places[i] % 2 == 0 ? -150 + places[i] / 2 * 235 : -95 + places[i] / 2 * 165, places[i] % 2 == 0 ? -185 : -50, 210, new Springy()).Floating()))];
        // Wherever she is busy, she thinks of something for the table.
        Node Asks(int thing, Place where, Pose does, params IEnumerable<IPiece?> with)
        {
            // Mum stands on the left for even things and on the right for odd ones, with the
            // thought on the other side. What is passed in with isn't mirrored, so its x must be
            // chosen to suit the side.
            var side = thing % 2 == 0 ? 1 : -1;
            // The order of the pieces is their depth: extras come after Mum but before the
            // thought, and the picture comes last so that the white oval doesn't cover it. The two
            // small ovals lead from the thought back to her.
            return View(new(where), 1.35f, thing % 3 * 150 - 150, 50,
            [
                Friend("mum", -360 * side, does, 1.35f, -450),
                .. with,
                Oval(330 * side, 190, 640, 480, "#FFFFFFF0", "#E3ECFBF0"), Oval(20 * side, 60, 90, 74, "#FFFFFFF0"), Oval(-60 * side, 20, 50, 42, "#FFFFFFF0"),
                Pic(things[thing].Picture, 330 * side, 190, 350).Floating().Wobbles(6, .3f).Wobbles(6, 1.2f),
            ]);
        }
        // The first argument picks picture and side, while the place in this array picks the
        // spoken line, so the two numbers must agree.
        Node[] asks =
        [
            Asks(0, Place.Bathroom, Pose.Comb), Asks(1, Place.Garden, Pose.Pick, Pic("🌷", 100, -330, 260)), Asks(2, Place.LivingRoom, Pose.Sweep),
            Asks(3, Place.Bedroom, Pose.Phone), Asks(4, Place.Kitchen, Pose.Cook), Asks(5, Place.Street, Pose.Wave, Pic("🚲", -300, -270, 420)),
            Asks(6, Place.LivingRoom, Pose.Dance, Pic("🎶", -760, 230, 200)), Asks(7, Place.Bathroom, Pose.BrushTeeth), Asks(8, Place.Garden, Pose.Water, Pic("🌻", 100, -250, 360)),
            Asks(9, Place.LivingRoom, Pose.PointUp, Pic("⏰", -330, -300, 300).Trembles(.2f)),
        ];
        // What becomes of each thing in her hands.
        Node Thanks(int thing, Pose does, Feeling feels, params IEnumerable<IPiece?> with) => View(new(thing % 3 == 1 ? Place.LivingRoom : Place.Kitchen, Mood.Evening), 1.5f, thing % 3 * 200 - 200, 40,
        [
            Friend("mum", thing % 2 == 0 ? -330 : 330, does, 1.5f, -480, does == Pose.Hold ? things[thing].Picture : null).Feels(feels),
            Table(0, -480, 2150),
            .. with,
        ]);
        // Puts the thing opposite Mum, who is at -330 for even things. Half the size is added to
        // -265, so the lower edge stays at -265 whatever the size: 520 gives a middle of -5, 600
        // gives 35.
        Node Large(int thing, float size = 520) => Pic(things[thing].Picture, thing % 2 == 0 ? 330 : -330, -265 + size / 2, size).Floating();
        // Here too the first argument must equal the position in the array. Thanks puts the
        // picture in Mum's hand for Pose.Hold, which is used for the fork alone, so that page has
        // no Large. Pieces in with are drawn after the table and so stand in front of it.
        Node[] thanks =
        [
            Thanks(0, Pose.Mouth, Feeling.Spicy, Large(0), Pic("smoke", 330, 330, 300).Floating().Grows(1.3f, .2f, 2)),
            Thanks(1, Pose.Refuse, Feeling.Laughs, Large(1), Friend("jun", -780, Pose.Beg, 1, -250).Floating().FacingRight().Feels(Feeling.Hungry)),
            Thanks(2, Pose.Eyes, Feeling.Surprised, Large(2), Pic("💦", -30, 230, 330).Floating(), Pic("💧", -620, 160, 150).Floating()),
            Thanks(3, Pose.Clap, Feeling.Happy, Large(3, 600), Friend("🐠", -330, Pose.Stand, .6f, -130).Floating()),
            Thanks(4, Pose.Comb, Feeling.Proud, Large(4), Pic("✨", 560, 230, 230).Floating().Comes(.2f)),
            Thanks(5, Pose.Hold, Feeling.Happy, Pic("🍰", -330, -60, 460).Floating(), Pic("💛", -330, 300, 230).Floating().Comes(.2f)),
            Thanks(6, Pose.Explain, Feeling.Happy, Large(6), Friend("🐁", 330, Pose.Laugh, 1, 130).Floating()),
            Thanks(7, Pose.Clap, Feeling.Happy, Friend("grandpa", -330, Pose.Drum, 1.1f, -290).Floating().Feels(Feeling.Sings), Pic("🎶", 0, 330, 230).Floating().Comes(.2f)),
            Thanks(8, Pose.Nose, Feeling.Yummy, Large(8), Near("long cloud", 130, 130, 420)),
            Thanks(9, Pose.Cheer, Feeling.Happy, Pic("🍲", -790, -80, 330).Floating(), Pic("🥧", -450, -180, 330).Floating(), Pic("🍖", -90, -90, 360).Floating(), Pic("🍰", 720, -100, 330).Floating(), new Confetti()),
        ];
        return On(Place.Kitchen, Scene(part,
        [
            Landscape(new(Place.Kitchen), 1.75f, -680, -60).Bare(),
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
