using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten things on, under and beside one table. Each does something when it's told about, and whenever it's touched.
public sealed partial class C3_L22
{
    public Node V2()
    {
        const float top = -75;
        static Node Lies(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size).Floating();
        (string Name, string Line, float X, float Y, float Width, float Height, Node Waits, IPiece[] Does)[] all =
        [
            ("table", "This is our table. It has four legs.", 130, -250, 1100, 130, Table(130, -220, 1400),
            [
                Table(130, -220, 1400),
                Friend("🐁", -130, Pose.Cheer, .9f, -330).Comes(.3f),
            ]),
            ("plate", "The plate is white and blue.", -420, top + 100, 190, 200, Lies("plate", -420, top + 95, 200),
                [Lies("plate", -420, top + 95, 200).Turns(360, .1f, .8f).Grows(1.3f, .1f, .6f)]),
            ("fork", "I can eat with a fork.", -240, top + 60, 150, 200, Lies("fork", -240, top + 60, 200),
            [
                Friend("🐁", -265, Pose.Cheer, .95f, top - 20).Floating().Comes(.1f),
                Lies("fork", -240, top + 60, 200).Moves(-190, top + 90, .1f, .4f).Wobbles(10, .6f).Wobbles(10, 1.4f),
            ]),
            ("glass", "My glass is empty.", -75, top + 105, 150, 200, Lies("glass", -75, top + 105, 200),
            [
                Lies("glass", -75, top + 105, 200).Turns(180, .2f, .5f).Moves(-75, top + 180, .2f, .4f),
                Pic("💧", -75, top + 80, 60).Floating().Comes(.8f).Moves(-75, top + 30, .9f, .5f),
            ]),
            ("napkin", "Here is a pink napkin.", 95, top + 60, 180, 190, Lies("napkin", 95, top + 60, 190),
            [
                Friend("🐸", 95, Pose.Laugh, .38f, top - 20).Floating(),
                Lies("napkin", 95, top + 60, 190).Moves(95, top + 310, .1f, .5f).Turns(14, .1f, .5f),
            ]),
            ("chopsticks", "I can eat with chopsticks, too.", 265, top + 105, 150, 200, Lies("🥢", 265, top + 105, 200),
            [
                Lies("🥢", 265, top + 105, 200).Wobbles(12, .1f, .15f).Wobbles(12, .8f, .15f),
                Lies("🥟", 255, top + 20, 120).Comes(.1f).Moves(255, top + 230, .5f, .5f),
            ]),
            ("soup", "The soup is hot. Careful!", 430, top + 60, 190, 200, Lies("🍲", 430, top + 60, 200),
            [
                Lies("🍲", 430, top + 60, 200).Trembles(.1f).Trembles(.9f),
                Pic("smoke", 430, top + 200, 170).Floating().Comes(.1f).Moves(450, top + 260, .3f, 1.6f).Grows(1.4f, .3f, 1.6f),
            ]),
            ("pie", "Mum's pie is the best!", 610, top + 105, 180, 200, Lies("🥧", 610, top + 105, 210),
            [
                Lies("🥧", 610, top + 105, 210).Grows(1.3f, .1f, .4f),
                Pic("👑", 610, top + 260, 150).Floating().Comes(.5f),
            ]),
            ("ham", "Mmm! The ham smells so good.", 760, top + 50, 160, 190, Lies("🍖", 760, top + 50, 190),
            [
                Friend("🐕", 800, Pose.Stand, .8f, top - 160).Floating().Feels(Feeling.Hungry).Moves(800, top + 40, .1f, .5f),
                Lies("🍖", 760, top + 50, 190),
            ]),
            ("chair", "And here is a chair. What do you like best?", -690, -240, 220, 330, Lies("🪑", -690, -230, 330),
            [
                Lies("🪑", -690, -230, 330),
                Friend("🐈", -700, Pose.Sit, .62f, -215).Floating().Comes(.2f),
            ]),
        ];
        var part = new C3_L22_V2();
        Tell(part, [.. all.Select(t => t.Line)]);
        part.itemsList = [.. all.Select((t, i) =>
        {
            var word = Group("word", t.Name == "chair" ? 210 : 0, t.Name switch { "table" => -20, "chair" => -50, _ => -t.Height / 2 - 62 }, 60 + t.Name.Length * 26, 66, new Shape { Color = Color.White, Radius = 33, Shadow = 6 });
            word.Raised = true;
            word.Add(Text(t.Name, 46, 0, 2, word.Width, 66, weight: 800));
            // Not so near that the others can't be touched.
            var thing = Playing(t.Name, t.X, t.Y, t.Width, t.Height, t.Waits, t.Does).Nearer(1.1f);
            thing["right"].Add(word);
            return thing.Calls(part.ClickItem, i);
        })];
        // The dog comes up behind the table.
        return On(Place.Kitchen, Scene(part,
        [
            Landscape(new(Place.Kitchen), 1.25f, 0, 60),
            .. part.itemsList,
            new Node("from near") { Touchable = false, With = { new PagesOfLines(), FromNear().Append(AsOne()).Select((page, i) => i == 0 ? page : Later(page)) } }.Fill(),
        ]));
    }

    // While they are told, each has a page of its own, and somebody uses it in his own way.
    static Node[] FromNear()
    {
        const float top = -235;
        static Node AtTable(float zoom, float x, Mood hour, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => InTheKitchen(zoom, x, hour, [.. behind, Table(0, -480, 2150), .. on]);
        return
        [
            AtHome(1.5f, 200, Mood.Day,
                Pic("table", 130, 37, 900).Floating(),
                AsOne(new Vector2[] { new(-100, -100), new(385, -100), new(-240, -325), new(505, -325) }.Select((at, i) => Pic("👟", at.X, at.Y, 210).Floating().Comes(.3f + i * .3f).Sounds("fx:pop", .3f + i * .3f))),
                Friend("mouse", -700, Pose.Count, 1.1f, -400).FacingRight()),
            // It turns, and she with it.
            AtTable(1.6f, 260, Mood.Day, [], Pic("plate", 0, -30, 780).Floating().Turns(360, .2f, 2.4f), Friend("🐁", 0, Pose.Dance, 1.1f, -150).Floating()),
            AtTable(1.8f, -200, Mood.Day, [Friend("jun", -360, Pose.Clap, 1.35f, -430).FacingRight().Feels(Feeling.Yummy)], Pic("🍰", 330, top + 190, 520).Floating(), Pic("fork", 400, 280, 420).Turned(170).Floating().Moves(360, 190, .3f, .4f)),
            AtTable(1.7f, 200, Mood.Day, [], Friend("mouse", 130, Pose.Shrug, 1.15f, top - 20).Floating().Feels(Feeling.Sad), Pic("glass", 130, 60, 800).Floating().Lit("#FFFFFFA8"), Pic("💧", 130, 460, 90).Floating().Moves(130, 300, .3f, .5f)),
            AtTable(1.6f, -260, Mood.Evening, [Friend("bear", 100, Pose.Stand, 1.6f, -520).Feels(Feeling.Proud)], Pic("napkin", 100, -110, 480).Floating(), Pic("🍒", -560, top + 130, 260).Floating()),
            AtTable(1.8f, 100, Mood.Evening, [Friend("panda", -360, Pose.Mouth, 1.6f, -520).FacingRight().Feels(Feeling.Yummy)],
                AsOne(Pic("🥢", 130, 130, 620).Floating(), Pic("🥟", -70, -110, 320).Floating()).At(180, 0).Moves(60, 60, .3f, .8f)),
            AtTable(1.7f, -200, Mood.Evening, [Friend("fox", -420, Pose.Refuse, 1.5f, -480).FacingRight().Feels(Feeling.Spicy)], Pic("🍲", 290, top + 210, 640).Floating().Trembles(.2f).Trembles(1.1f), Pic("smoke", 290, 330, 330).Floating().Grows(1.3f, .2f, 2)),
            AtTable(1.6f, 260, Mood.Evening, [Friend("mum", -400, Pose.Cheer, 1.3f, -420).Feels(Feeling.Proud)], Pic("🥧", 290, top + 230, 640).Floating(), Pic("👑", 290, 330, 280).Floating().Comes(.5f)),
            AtTable(1.8f, -100, Mood.Night, [Friend("🐕", -420, Pose.Stand, 1.9f, -460).Feels(Feeling.Hungry)], Pic("🍖", 330, top + 230, 620).Floating(), Pic("💛", -60, 330, 160).Floating().Comes(.6f)),
            // Only the cat has one.
            AtHome(1.5f, -200, Mood.Night,
                Pic("🪑", 200, -80, 780),
                Friend("🐈", 190, Pose.Sleep, 1.1f, -110).Floating(),
                Friend("bear", -480, Pose.Beg, 1.3f, -420).FacingRight().Feels(Feeling.Tired)),
        ];
    }
}
