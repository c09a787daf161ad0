/*
 * Builds two rounds about the exhibits and holds There and Who, drawing helpers which other rounds
 * of the class use as well. V7 lays out names as tappable letter stones, and a right letter brings
 * something that stands on it. V8 tells a chase in which a missing exhibit is dragged into each
 * scene, with cards and slots from Deal. In both, one table yields questions and scenes in the
 * same order, so indices and names must keep agreeing.
 */
using static Kestova.Camps.Exhibits;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// What hangs in the museum, and a mammoth who runs through it with an ice cream.
public sealed partial class C6_L20
{
    /// <summary>
    /// The height follows the zoom: 1.2 gives 22 and 1.5 gives 40. V1 and V3 repeat this formula in
    /// local helpers, which a change here does not reach.
    /// </summary>
    static Node There(Backdrop place, float zoom, float x, params IEnumerable<IPiece?> with) => View(place, zoom, x, 60 * zoom - 50, with);

    static Node There(Place place, Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => There(new(place, hour), zoom, x, with);

    /// <summary>
    /// Feet stand at -400. V4 and V5 declare a Who of their own at -430, which hides this one
    /// there.
    /// </summary>
    static Node Who(string who, float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend(who, x, pose, size, -400, holds);

    // Everything stands on the letters of its name, and each right letter brings somebody who stands there, too.
    public Node V7()
    {
        // The upper edge of the stones, and so the ground on which exhibits and guests stand.
        const float top = -262;
        // The centre lies .46 of the size above the ground, so a larger picture grows upwards: 560
        // puts it at -4.4, and 640 at 32.4.
        static Node Stands(Sprite what, float size = 560) => Pic(what, 0, top + size * .46f, size);
        static Node Guest(string who, Pose pose = Pose.Stand, float size = .42f) => Friend(who, 0, pose, size, top - 20);
        // up lifts a thing off its stone. For the six letters of SHIELD, i * 97 % 260 gives 0, 97,
        // 194, 31, 128 and 225, so the tomatoes hang at uneven heights.
        static Node Thing(Sprite what, float size = 150, float up = 0) => Pic(what, 0, top + up + size * .4f, size);
        static Node Person(string who, Pose pose, float size = 1.15f) => Friend(who, 0, pose, size, top);
        // Picked by the position of the letter: six names are enough for TICKET, MUSEUM and GUIDE,
        // but a word of seven letters would run past the end and throw.
        string[] family = ["mei", "jun", "pip", "mouse", "fox", "bear"];
        (string Word, Backdrop Place, string Line, (string Name, Node Picture)[] There, Func<int, Node> Brings)[] asked =
        [
            ("STATUE", new(Place.Park, Mood.Evening), "It's white and hard, and birds love it.",
                [("GUIDE", Leader(0, Pose.Hold, 1.1f, top)), ("STATUE", Stands(Lion, 600)), ("SHIELD", Stands(Shield))],
                i => Thing(i % 2 == 0 ? "🐦" : "🕊️")),
            ("TICKET", new(Place.Museum), "You need it at the door of the museum.",
                [("TICKET", Stands("🎟️", 520)), ("CROWN", Stands("👑", 480)), ("VASE", Stands("vase"))],
                i => Guest(family[i], Pose.Cheer)),
            ("MAMMOTH", new(Place.Snow, Mood.Night), "He has long brown hair, and two long teeth.",
                [("FOX", Person("fox", Pose.Beg)), ("PANDA", Person("panda", Pose.Clap)), ("MAMMOTH", Stands(Mammoth, 690))],
                i => Thing("🐧", 160)),
            ("GUIDE", new(Place.Street), "She has a flag. Follow her!",
                [("GUIDE", Leader(0, Pose.Hold, 1.2f, top)), ("MAMMOTH", Stands(Mammoth, 640)), ("BEAR", Person("bear", Pose.Eat))],
                i => Guest(family[i], Pose.Run)),
            ("SHIELD", new(Place.Castle), "Fox is throwing tomatoes! What can you hide behind?",
                [("FOX", Friend("fox", 0, Pose.Throw, 1.15f, top, "🍅").FacingRight()), ("SHIELD", Stands(Shield, 620)), ("CROWN", Stands("👑", 500))],
                i => Thing("🍅", 150, i * 97 % 260)),
            ("CROWN", new(Place.Bedroom, Mood.Night), "The queen wants something gold for her head.",
                [("CROWN", Stands("👑", 520)), ("QUEEN", Person("👩🏻‍🦳", Pose.Eyes)), ("HAT", Stands("👒", 480))],
                i => Thing("🕯️", 190)),
            ("MUSEUM", new(Place.Park, Mood.Night), "It's an old house, and a mammoth lives there.",
                [("CASTLE", Stands("🏰", 600)), ("MUSEUM", Stands(Museum, 640)), ("SCHOOL", Stands("🏫", 600))],
                i => Guest(family[i], Pose.Wave, .39f)),
        ];
        // The answer is the word alone, which is also the name around each of its stones. Word has
        // to be among the names of its own row, or no letter there would be right.
        var part = new C6_L20_V07
        {
            rightAudioList = [Spoken("There it is!", "owl")],
            problems = [.. asked.Select(a => Ask(a.Line, a.Word, $"Look for the letters of {a.Word.ToLowerInvariant()}.").Reply("There it is!"))],
        };
        List<Node> stones = [];
        // The spread runs the lambda at once, and this also fills stones. A bare Select would run
        // only when read, and once more at a second reading.
        Node[] scenes = [.. asked.Select((a, number) =>
        {
            const float gap = 56;
            // CASTLE, MUSEUM and SCHOOL have 18 letters, so 1748 / 18 gives about 97 for each;
            // FOX, SHIELD and CROWN have 14, and 124.9 is cut to 118. Two gaps are taken off,
            // which fits exactly three names.
            var step = Math.Min(118, (1860 - 2 * gap) / a.There.Sum(t => t.Name.Length));
            // Centres the row: 14 letters at 118 and two gaps make 1764, so it begins at -882.
            var left = -(a.There.Sum(t => t.Name.Length) * step + 2 * gap) / 2;
            List<Node> there = [];
            foreach (var (name, picture) in a.There)
            {
                there.Add(picture.At(left + name.Length * step / 2, picture.Position.Y));
                foreach (var (i, letter) in name.Index())
                {
                    var stone = Stone(letter, left + (i + .5f) * step, step - 6, name == a.Word ? a.Brings(i) : null);
                    stones.Add(Later(name == a.Word ? name : "", stone));
                    // The stone hangs with the other letters, outside its scene; the scene gets
                    // only a Brings that points to it.
                    there.Add(AsOne(new Brings { what = stone }));
                }
                left += name.Length * step + gap;
            }
            return Snapshots.Waits(number, View(a.Place, 1.2f, number * 90 - 270, 22, there));
        })];
        return On(Place.Museum,
            Scene(part,
                Named("scenes", AsOne(scenes)),
                Named("letterArray", AsOne(stones)),
                Ear(part),
                Later("EndFrame", There(Place.Park, Mood.Night, 1.2f, 0, Pic(Museum, 260, 0, 900), Who("owl", -600, Pose.Cheer), Who("fox", -250, Pose.Cheer, 1)))));

        // The centre is half a stone below top, so the upper edge meets top. What is brought was
        // placed in the scene but becomes a child of the stone, so the stone's own height is taken
        // off: a bird at -202 ends at 112. For a wrong letter brings is null, and ?. skips the
        // whole call.
        Node Stone(char letter, float x, float width, Node? brings) => Group("", x, top - 52, width, 104,
            new Shape { Color = "#F4EEE4", Bottom = "#D9CFC0", Radius = 22, Shadow = 10 },
            Later("right", Group("", 0, 0, width, 104, new PopUp(), new Shape { Color = Color.Yellow, Radius = 22, Touchable = false }, brings?.At(0, brings.Position.Y - top + 52))),
            Text($"{letter}", 84, 0, 0, width, 104, weight: 800),
            WrongSign(100)).Calls(part.buttonCallBack);
    }

    // The mammoth is hot, and Fox has an ice cream. Each time somebody or something is missing, and the child brings it.
    public Node V8()
    {
        static Node Cone(float x, float y, float size = 250) => Pic("🍦", x, y, size);
        static Node Small(float x) => Pic(Mammoth, x, -260, 330);
        (string Word, Backdrop Place, float Zoom, Node[] Before, Node[] After, string Line, string Reply)[] chase =
        [
            ("mammoth", new(Place.Museum), 1.3f,
                [Who("fox", -400, Pose.Cry, 1.3f), Pic("vase", 330, -200, 460)],
                [Who("fox", -660, Pose.Point, .95f).FacingRight().Feels(Feeling.Surprised), Pic(Mammoth, 60, -30, 900), Cone(-270, -80, 300)],
                "Who has Fox's ice cream? It's full of brown hair now!", "<by=fox>Stop, Mammoth! That's my ice cream!"),
            ("statue", new(Place.Museum, Mood.Evening), 1.5f,
                [Who("fox", -400, Pose.Run, 1.3f).FacingRight()],
                [Who("fox", -470, Pose.Fall, 1.1f).Feels(Feeling.Surprised), Pic("💫", -250, 250, 260), Pic(Lion, 200, -50, 820)],
                "Stop, Fox! Something in front of you is made of stone.", "Bump! Sorry, Lion!"),
            ("guide", new(Place.Museum), 1.2f,
                [Small(-700), Who("fox", -330, Pose.Run, 1.1f)],
                [Small(-700), Who("fox", -330, Pose.Run, 1.1f), Leader(230, Pose.Hold, 1.3f, -400).Feels(Feeling.Surprised)],
                "\"Don't run in the museum!\" says somebody with a flag.", "And now she's running, too."),
            ("shield", new(Place.Castle, Mood.Rain), 1.3f,
                [Pic(Knight, 330, -60, 780), Who("fox", -260, Pose.Shoulders, 1.2f).Feels(Feeling.Sad)],
                [Pic(Knight, 330, -60, 780), Who("fox", -260, Pose.Cheer, 1).Feels(Feeling.Happy), Pic(Shield, -260, 340, 380), Pic("🎶", 20, 330, 230).Comes(.4f)],
                "Fox has no umbrella. What can he borrow from the knight?", "Ping, ping, ping! It sounds like music."),
            ("statue", new(Place.Park, Mood.Evening), 1.3f,
                [Pic("🕊️", -60, 240, 330).Bobs(0, 40, .2f, .6f), Who("fox", -680, Pose.Think, 1.1f)],
                [Block(-60, -400, 620, 190), Pic(Lion, -60, 20, 560).Floating(), Pic("🕊️", -60, 300, 210), Pic("💤", 130, 370, 200).Comes(.3f), Who("fox", -680, Pose.Hush, .95f)],
                "The bird is tired. It likes cold stone heads.", "Shh! Run on your toes."),
            ("mammoth", new(Place.Museum, Mood.Night), 1.4f,
                [Pic("vase", 0, -170, 540), Who("fox", -680, Pose.Eyes, 1.1f)],
                [Pic(Mammoth, 60, -40, 900), Pic("vase", 0, -170, 540), Who("fox", -680, Pose.Laugh, .95f)],
                "Somebody very big wants to hide behind this thin vase.", "<by=fox>I can see your ears, and your bottom!"),
            ("shield", new(Place.Snow), 1.2f,
                [Thinks("🛷", 330, 190, 520), Who("fox", -200, Pose.Shrug, 1.4f).Feels(Feeling.Worried)],
                [Small(400), Lying(AsOne(Pic(Shield, 0, 0, 960).Turned(90))).At(-160, -270), Friend("fox", -160, Pose.SitOnTheGround, 1.35f, -250).Feels(Feeling.Happy), Pic("💨", 330, 60, 330).Comes(.1f)],
                "Fox has no sledge. Find something flat!", "The knight wants it back on Monday."),
            ("guide", new(Place.Street, Mood.Evening), 1.2f,
                [Pic("🚌", -60, -90, 860)],
                [Pic("🚌", 60, -90, 860), Pic(Mammoth, 60, 330, 400), Leader(-600, Pose.Hold, .88f, -400)],
                "Somebody is standing behind the bus, and she's counting the visitors.", "\"Eight, nine … and one mammoth!\""),
            ("mammoth", new(Place.Beach), 1.2f,
                [Pic("☀️", 330, 230, 330), Who("fox", -400, Pose.Think, 1.3f)],
                [Pic(Mammoth, 40, -40, 880), Pic("☀️", 400, 290, 260), Cone(-290, -90, 280), Who("fox", -680, Pose.Shrug, .95f), Pic("💦", 280, 200, 230)],
                "It's hot! Who wears a long brown coat day and night?", "Poor Mammoth! Keep the ice cream."),
            ("statue", new(Place.Museum, Mood.Evening), 1.3f,
                [Who("fox", -640, Pose.Think, 1.1f), Who("mouse", 200, Pose.Wave, 1.3f)],
                [Block(-60, -400, 520, 200), Pic("stone/fox/Hold/🍦", -60, 90, 640), Who("fox", -640, Pose.Shoulders, .95f).Feels(Feeling.Surprised), Pic("🎉", 330, 240, 230).Comes(.3f)],
                "It's made of stone, and it never sneezes.", "<by=fox>That's me! In stone!"),
        ];
        // The same words come back in several rows, so the answer names the room as well, as in
        // "mammoth,room A".
        var part = new C6_L20_V8 { problems = [.. chase.Select((c, i) => Told(c.Line, $"{c.Word},{Room(i)}", c.Reply))] };
        // Made once and kept, because the same nodes go to Deal and into the tree; a lazy query
        // would build others for the tree, and Deal would point at the wrong ones.
        Node[] rooms = [.. chase.Select((c, i) => Snapshots.Waits(i, AsOne(There(c.Place, c.Zoom, i * 110 % 500 - 250, Until(AsOne(c.Before), c.After)))))];
        // Has to come before the tree, which reads the cards and slots from part. Deal joins rooms
        // and words by index, so both follow the order of chase.
        var things = Deal(part, rooms, false, [.. chase.Select((c, i) => (c.Word, Room(i)))]);
        return WithCounter(
            On(Place.Museum, Scene(part, Named("slot_image", AsOne(rooms)), Group("labels", 0, 0, 0, 0, part.slotItemList), Group("cards", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, things, 3), .. things]))),
            part,
            // In the end he has a block of his own, and two friends have an ice cream.
            There(new(Place.Museum), 1.2f, 0, new Confetti(), Block(-60, -400, 420, 180), Friend("fox", -60, Pose.Hold, 1.15f, -220, "🍦"), Who(Visitor, -620, Pose.TakeAPhoto, 1.15f), Pic(Mammoth, 560, -70, 680), Cone(300, -60, 230)));

        // 0 gives "room A" and 9, the last one here, "room J". Questions and slots both take the
        // name from here, which keeps them equal.
        static string Room(int i) => $"room {(char)('A' + i)}";
    }
}
