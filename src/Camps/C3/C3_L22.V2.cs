/*
 * Builds a scene of ten things around a table that stands right of the middle, and the ten close
 * pages that go with the telling. V2 turns its rows into two lists with one numbering, the lines
 * for Tell and the things for itemsList, while FromNear has to keep to that numbering by hand.
 * During the telling BeginSection in C3_L22_V2 lights the thing at sectionNo. After the last line
 * Next puts the light out through Rest, and ClickItem begins to answer. The names do some work
 * too: "table" and "chair" choose where their word goes.
 */
namespace Kestova.Camps;

// Ten things on, under and beside one table. Each does something when it's told about, and whenever it's touched.
public sealed partial class C3_L22
{
    /// <summary>
    /// A thing is given once as it waits and once as it plays, and the two places agree only
    /// because they are written alike: the plate is at back - 50, which is -130, in both. The fork
    /// is an exception, for it waits on its cloth at (-140, -200) and plays at (-70, -140).
    /// </summary>
    public Node V2()
    {
        // Two rows: what stands at the back is seen between what stands in front.
        const float back = -80, front = -200, size = 240;
        // A thing gets 240 unless the call names a size, as the dumpling does with 170. The chair
        // goes straight to Pic with its 640.
        static Node Lies(Sprite thing, float x, float y, float size = size) => Pic(thing, x, y, size);
        // Called once for waiting and once for playing, so that the table keeps its place and
        // width when it begins to play. The mice are spread around 190, and mouse i comes at .1 +
        // i * .2, the last of the four at .7.
        static Node OurTable() => Table(210, -330, 1850);
        (string Name, string Line, float X, float Y, float Width, float Height, Node Waits, IPiece[] Does)[] all =
        [
            ("table", "This is our table. It has four legs.", 190, -370, 1500, 90, OurTable(),
                [OurTable(), AsOne(SideBySide(4, 380).Select((x, i) => Friend("🐁", 190 + x, Pose.Cheer, .7f, -500).Comes(.1f + i * .2f)))]),
            ("plate", "The plate is white and blue.", -300, back, 190, 200, Lies(Plate, -300, back - 50),
                [Lies(Plate, -300, back - 50).Turns(360, .1f, .8f).Grows(1.3f, .1f, .6f)]),
            ("fork", "Jun can eat with a fork.", -140, front, 190, 200, Lies("fork on the cloth", -140, front),
                [Friend("🐁", -190, Pose.Cheer, 1, front - 90).Comes(.1f), Lies(Fork, -70, front + 60).Wobbles(10, .1f).Wobbles(10, .9f)]),
            ("glass", "<by=mouse>My glass is empty.", 20, back, 180, 230, Lies(Glass, 20, back),
                [Lies(Glass, 20, back).Turns(180, .2f, .5f).Moves(20, back + 130, .2f, .4f), Pic("💧", 20, back, 80).Comes(.8f).Moves(20, back - 80, .9f, .5f)]),
            ("napkin", "Here is a pink napkin.", 180, front, 190, 200, Lies(Napkin, 180, front),
                [Friend("🐸", 180, Pose.Laugh, .5f, front - 100), Lies(Napkin, 180, front).Moves(180, front + 360, .1f, .5f).Turns(14, .1f, .5f)]),
            ("chopsticks", "<by=panda>I can eat with chopsticks, too.", 340, back, 190, 200, Lies("chopsticks on the cloth", 340, back - 30),
                [Lies("🥢", 340, back + 30).Wobbles(12, .1f, .15f).Wobbles(12, .8f, .15f), Lies("🥟", 330, back - 60, 170).Comes(.1f).Moves(330, back + 200, .5f, .5f)]),
            ("soup", "The soup is hot. Careful!", 500, front, 190, 220, Lies("🍲", 500, front),
                [Lies("🍲", 500, front).Trembles(.1f).Trembles(.9f), Pic("smoke", 500, front + 190, 220).Comes(.1f).Moves(520, front + 270, .3f, 1.6f).Grows(1.4f, .3f, 1.6f)]),
            ("pie", "Mum's pie is the best!", 660, back, 190, 200, Lies(Pie, 660, back - 20),
                [Lies(Pie, 660, back - 20).Grows(1.3f, .1f, .4f), Pic("👑", 660, back + 170, 200).Comes(.5f)]),
            ("ham", "Mmm! The ham smells so good.", 820, front, 190, 220, Lies(Ham, 820, front),
                [Friend("🐕", 790, Pose.Stand, 1, back - 100).Feels(Feeling.Hungry).Moves(790, back + 60, .1f, .5f), Lies(Ham, 820, front)]),
            ("chair", "And here is a chair. What do you like best?", -800, -60, 280, 480, Pic("🪑", -800, -110, 640),
                [Pic("🪑", -800, -110, 640), Friend("🐈", -800, Pose.Sit, .9f, -120).Comes(.2f)]),
        ];
        var part = new C3_L22_V2();
        // A mark such as <by=mouse> at the head of a line is passed on with it, so it has to stay
        // in the text.
        Tell(part, [.. all.Select(t => t.Line)]);
        // The scene below puts the chair before the other nine, yet its index stays 9, because
        // only this list decides which number a thing has.
        part.itemsList = [.. all.Select((t, i) =>
        {
            // The glass, 230 high, has its word at -230 / 2 - 30 = -145, just under it. The chair
            // is 480 high, so 300 is 60 above its top. The width follows the name, and "pie" gets
            // 60 + 3 * 26 = 138.
            var word = Group("word", 0, t.Name switch { "table" => 0, "chair" => 300, _ => -t.Height / 2 - 30 }, 60 + t.Name.Length * 26, 66, new Shape { Color = Color.White, Radius = 33, Shadow = 6 });
            word.Raised = true;
            // The text takes its width from the word, so a change to the sum above reaches it too.
            word.Add(Text(t.Name, 46, 0, 2, word.Width, 66, weight: 800));
            // Not so near that the others can't be touched.
            var thing = Playing(t.Name, t.X, t.Y, t.Width, t.Height, t.Waits, t.Does).Nearer(1);
            // As a child of "right" the word is seen only while its thing is lit, and since Light
            // puts out the last thing before the next, one word shows at a time.
            thing["right"].Add(word);
            // The touch hands over the same index that the telling uses, so a touched thing lights
            // up and is heard with its own line.
            return thing.Calls(part.ClickItem, i);
        })];
        // The dog comes up behind the table.
        return On(Place.Kitchen, Scene(part,
        [
            Landscape(Place.Kitchen, 1.5f, 0, 20),
            part.itemsList[^1], .. part.itemsList[..^1],
            new Node("from near") { Touchable = false, With = { new PagesOfLines(), FromNear().Append(AsOne()).Select((page, i) => i == 0 ? page : Later(page)) } }.Fill(),
        ]));
    }

    // While they are told, each has a page of its own, and somebody uses it in his own way.
    static Node[] FromNear()
    {
        // The mouse with the glass is at top - 20, which is -255, and the soup at top + 210, which
        // is -25.
        const float top = -235;
        // The table goes between the two lists: the fox, given in behind, is partly hidden by it,
        // and the soup, given in on, stands before it.
        static Node AtTable(float zoom, float x, Mood hour, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => InTheKitchen(zoom, x, hour, [.. behind, Table(0, -480, 2150), .. on]);
        // Page i goes with row i of V2 even where no table is seen: the fork has a picnic in the
        // garden, the chopsticks a sledge in the snow. A page left out would shift those after it
        // to the wrong line.
        return
        [
            View(Place.LivingRoom, 1.5f, 200, 20,
                Pic(TheTable, 130, 37, 900).Floating(),
                AsOne(new Vector2[] { new(-100, -135), new(385, -135), new(-240, -325), new(505, -325) }.Select((at, i) => Pic("👟", at.X, at.Y, 210).Comes(.3f + i * .3f).Sounds("fx:pop", .3f + i * .3f))),
                Friend("mouse", -700, Pose.Count, 1.1f, -400).FacingRight()),
            // It turns, and she with it.
            AtTable(1.6f, 260, Mood.Day, [], Pic(Plate, 0, -30, 780).Floating().Turns(360, .2f, 2.4f), Friend("🐁", 0, Pose.Dance, 1.1f, -150).Floating()),
            View(Place.Garden, 1.5f, -200,
                Rug(130, -330, 1300), Friend("jun", 0, Pose.SitOnTheGround, 1.5f, -360).Feels(Feeling.Yummy), Pic("cake on its way", -235, -40, 420).Bobs(0, -50, .3f, .5f).Bobs(0, -50, 1.3f, .5f),
                Pic("🍰", 560, -200, 360).Floating()),
            AtTable(1.7f, 200, Mood.Day, [], Friend("mouse", 130, Pose.Shrug, 1.15f, top - 20).Feels(Feeling.Sad),
                Pic(Glass, 130, 60, 800).Floating().Lit("#FFFFFFA8"), Pic("💧", 130, 460, 90).Moves(130, 300, .3f, .5f)),
            // He wants to keep his jumper clean.
            View(Place.Party, Mood.Day, 1.5f, Friend("bear", 0, Pose.Hold, 1.7f, -560, Napkin).Feels(Feeling.Proud), Pic("🍒", 560, -250, 330)),
            View(Place.Snow, 1.5f, 200,
                Pic("🛷", 0, -215, 620), Friend("panda", 0, Pose.Sit, 1.35f, -315, "dumplings on its way").Feels(Feeling.Yummy)),
            AtTable(1.7f, -200, Mood.Evening, [Friend("fox", -420, Pose.Refuse, 1.5f, -480).FacingRight().Feels(Feeling.Spicy)],
                Pic("🍲", 290, top + 210, 640).Floating().Trembles(.2f).Trembles(1.1f), Pic("smoke", 290, 330, 330).Grows(1.3f, .2f, 2)),
            View(Place.Castle, Mood.Evening, 1.5f,
                Friend("mum", -380, Pose.Cheer, 1.3f, -420).Feels(Feeling.Proud), Pic("scenery/plinth", 360, -330, 480), Pic(Pie, 360, 0, 600), Pic("👑", 360, 260, 330).Comes(.5f)),
            View(Place.Garden, Mood.Night, 1.5f, 200, Friend("🐕", -330, Pose.Sit, 1.8f, -430).Feels(Feeling.Hungry), Pic("scenery/stool", 380, -300, 420), Pic(Ham, 380, 20, 600), Pic("💛", -30, 330, 160).Comes(.6f)),
            // Only the cat has one.
            View(Place.LivingRoom, Mood.Night, 1.5f, -200, 20,
                Pic("🪑", 200, -80, 780),
                Friend("🐈", 190, Pose.Sleep, 1.1f, -110).Floating(),
                Friend("bear", -480, Pose.Beg, 1.3f, -420).FacingRight().Feels(Feeling.Tired)),
        ];
    }
}
