/*
 * Builds two playable scenes: V4, a seesaw on which crabs are counted from eleven to twenty
 * against an octopus, and V6, a wreck where hidden things are found by name. V4 hands its nodes
 * and numbers to a C2_11_V4, whose SplitAnswer and Weigh then show, hide and tilt them, so node
 * names, list orders and list lengths here have to fit what those methods look for. V6 gives a
 * MultiSelectPart its things, cards and questions, matched by name. Within a scene, the order of
 * the pieces decides what covers what.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Crabs sit on a seesaw, and somebody looks out of a submarine.
public sealed partial class C2_L11
{
    // Octopus sits on the seesaw, too, and doesn't come down. How many crabs are as heavy as he is?
    public Node V4()
    {
        // So many crabs come for each question: the running sums 1, 3, 6, 8, 10 on top of the ten
        // make 11, 13, 16, 18 and 20. Keep each entry at four or less, since SplitAnswer sets out
        // at most four crabs at a time. There have to be five entries, because C2_11_V4 ends at
        // question index 5.
        int[] come = [1, 2, 3, 2, 2];
        // It has to be a constant, because the static local function Seated reads it and can't
        // capture a variable.
        const int there = 10;
        var lines = come.Select((_, i) => Numbers.Capital(there + come.Take(i + 1).Sum())).Select((all, i) => i switch
        {
            0 => $"The octopus is so heavy! {all} crabs, please!",
            3 => $"How many crabs do you have? {all}, please!",
            _ => $"{all} crabs, please!",
        });
        // There are ten crabs, as many as come adds up to. Their names start with "crab", which is
        // how SplitAnswer tells them from the two strangers; the shell waits during questions 0 to
        // 2 and the fish from 3 on, as it takes questionNum / 3.
        string[] ashore = ["crab 0", "crab 1", "crab 2", "crab 3", "shell", "crab 4", "crab 5", "crab 6", "crab 7", "fish", "crab 8", "crab 9"];
        var count = Text($"{there}", 100, 0, 0, 190, 190, weight: 800);
        // The first ten sit in two rows of one box.
        static Node Seated(int i) => i < there ? Pic("🦀", -262 + (i % 5 - 2) * 82, 10 - i / 5 * 100, 112).Floating() : Pic("🦀", 50 + (i - there) % 3 * 168, -150 + (i - there) / 3 * 125, 215).Floating();
        // Weigh counts the children called "rider" in this order and shows the first Inside - 10
        // of them, so there is one for each crab that can come. The ten who are there from the
        // start have no such name and stay. Rider 14 is the fifth newcomer: column 1, row 1, at
        // (218, -25).
        var tank = Group("tank", 550, 250, 840, 480,
        [
            new Shape { Color = Color.Clear },
            Box(-262, -92, 440, 310, 34, "#E8B57C", "#B87B45"), Box(-262, -40, 412, 204, 22, "#7A4B2C", "#93603A"), Box(-262, -40, 412, 10, 4, "#E8B57C"),
            .. Enumerable.Range(0, there).Select(Seated), Pic(Numbers.Picture(there), -262, -190, 100).Floating(),
            .. Enumerable.Range(there, come.Sum()).Select(i => Later("rider", Seated(i).With(new PopUp()))),
        ]);
        // Each crab throws him up, and he comes down with something new.
        static Node Lands(Pose does, Sprite? holds = null) => Friend("🐙", -480, does, 1.25f, -35, holds);
        static Node Arms(string face) => Octopus.Swims(-480, 112, .85f, [.. Enumerable.Range(0, 8).Select(arm => .5f + arm * .05f)]).Looking(face);
        // The place in this list is the number of crabs that have come: 0 before the first, 4 when
        // he sleeps, 10 when he falls. Eleven entries are needed, because Weigh shows the child at
        // Inside - before.
        Node[] deeds =
        [
            Lands(Pose.Laugh).Behind(Pic("🕶️", 0, 0, 0), .25f, .8f), Lands(Pose.Hold, "🍉"), WithIceCreams(-465, 110, .66f, .4f), Lands(Pose.Hold, "🥁"),
            AsOne(Lands(Pose.Sleep), Pic("💤", -300, 330, 210).Floating()).At(70, 0), Lands(Pose.Hold, "☂️"), Arms("surprised"), Lands(Pose.Hold, "🎁"),
            AsOne(Lands(Pose.Cheer), Pic("🎈", -690, 330, 260).Floating(), Pic("🎈", -270, 330, 260).Floating()), Arms("glad"), Lands(Pose.Fall),
        ];
        // The jump is put on a wrapper around each deed, so a deed keeps movements of its own.
        // Nobody has thrown him at 0, so there he doesn't jump.
        var guests = new Node("guests") { With = { deeds.Select((deed, i) => Later(i switch
        {
            0 => AsOne(deed),
            // The last one is too much.
            10 => AsOne(deed).Moves(-300, 1200, .1f, .8f).Sounds("fx:whoosh", .1f),
            _ => AsOne(deed).Bobs(0, 230, .05f, .5f).Sounds("fx:bounce", .5f),
        })) } };
        // Guests and tank are its children and so tilt with it. Weigh turns it by (15 - Inside) *
        // 2: 10 with ten crabs, level with fifteen, -10 with twenty.
        var seesaw = Group("seesaw", -170, -80, 0, 0,
            Box(120, 0, 1740, 50, 25, "#FFD057", "#F0A030"),
            guests,
            tank);
        // The 0 at the end of numberList belongs to the goodbye, which has a question but no
        // crabs. Every crab card is called "crab", so any of them answers "crab,tank", while shell
        // and fish don't.
        var part = new C2_11_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            before = there, numberList = [.. come, 0], count = count.Get<Label>(), seesaw = seesaw, guests = guests,
            dragItems = [.. ashore.Select(name => new Card { _identifier = name.Split(' ')[0] })],
            dragItemList = [.. ashore.Select(name => Group(name,
                0, 0, 200, 200, new Shape { Color = Color.Clear },
                Pic(name switch { "shell" => "🐚", "fish" => "🐟", _ => "🦀" }, 0, 0, 215),
                WrongSign(110)))],
            slotItems = [new() { _identifier = "tank" }], slotItemList = [tank],
            problems = [.. lines.Select(line => Ask(line, "crab,tank")), Ask("Twenty crabs! Goodbye, Octopus!")],
        };
        // Each thing gets a home of its own, because SplitAnswer moves and hides the parent and
        // not the thing. The count lies outside the seesaw and so stays upright. Five empty pieces
        // come before the moon, which puts it at question 5.
        return On(Place.Playground, Scene(part,
        [
            WithEachQuestion(new Backdrop[] { new(Place.Playground), new(Place.Beach), new(Place.Snow, Mood.Snow), new(Place.Desert, Mood.Evening), new(Place.Castle, Mood.Night), new(Place.Space, Mood.Night) }.Select(where => Landscape(where, 1.4f, 0, 80))),
            Cut("M 0 -170 L 130 150 H -130 Z", 40, "#F2647A", "#C8405A").At(-170, -240),
            seesaw,
            Oval(-170, -80, 200, 200, Color.White).Edged(16, "#F2647A"),
            Group("count", -170, -80, 190, 190, count),
            .. part.dragItemList.Select(thing => Group($"home of {thing.Name}", 0, 0, 200, 200, thing)),
            // There he likes it, too.
            WithEachQuestion([.. come.Select(_ => AsOne()), AsOne(
                Pic("🌙", -440, 170, 520).Floating().Shining(),
                Friend("🐙", -650, Pose.Cheer, .95f, -50).Floating().Moves(-420, 110, .2f, .9f).Sounds("fx:whoosh", .2f))]),
        ]));
    }

    // Mouse dives to a wreck, and everybody shows her what they can do.
    public Node V6()
    {
        // Only a part of each looks out, until it is found and swims to a place of its own.
        static Node Arms(float x, float y, float toX, float toY) => Spot("octopus", x, y, 330, 260, Octopus.Swims(x, y - 30, .5f, 0, 0, 0, 0, 0, 0, 0, 0),
            Octopus.Swims(x, y - 30, .52f, 0, 0, 0, 0, 0, 0, 0, 0).Looking("glad").Moves(toX, toY, .1f, .6f).Sounds("fx:pop", .2f));
        // The bubble comes at .7, just when the fish has arrived (.1 + .6), and beside the place
        // it swims to.
        static Node Fish(float x, float y, float toX, float toY) => Spot("fish", x, y, 330, 300, Pic("🐠", x, y, 330),
            Pic("🐠", x, y, 330).Moves(toX, toY, .1f, .6f), Pic("🫧", toX - 190, toY + 60, 170).Floating().Comes(.7f).Sounds("fx:pop", .7f).Leaves(2.5f));
        // The target is meant for the cheering crab, which is set 95 lower than the picture. The
        // first one goes from -25 - 95 = -120 up to -98.
        static Node Crab(float x, float y, float toX, float toY) => Spot("crab", x, y, 300, 230, Pic("🦀", x, y, 275), Friend("🦀", x, Pose.Cheer, .62f, y - 95).Moves(toX, toY, .1f, .5f).Sounds("fx:tap", .2f));

        // What lies in it pours out into a heap beside it, as much as it says.
        static IEnumerable<Vector2> Heap(int number) => new[] { 5, 4, 3, 2, 1 }.SelectMany((row, up) => SideBySide(row, 66).Select(x => new Vector2(x, up * 54))).Take(number);
        static Node Numbered(int number, float x, float y, bool isChest)
        {
            // Spot needs it closed and open, so it is built twice. Only a chest changes its
            // picture; a sack looks the same both times.
            Node It(bool isOpen) => AsOne(
                isChest ? Pic(isOpen ? "open chest" : "chest", x, y, 290) : Cut("M -50 125 L -155 20 Q -170 -55 -112 -88 Q -95 -130 -46 -126 Q 0 -158 46 -126 Q 95 -130 112 -88 Q 170 -55 155 20 L 50 125 Z", 24, "#FFC2CF", "#F07F9C").At(x, y).Sized(.85f),
                Pic(Numbers.Picture(number), x, isChest ? y - 50 : y, isChest ? 165 : 185).Floating());
            // Sack and chest with twelve are both called "twelve", so one question asks for both.
            // Twelve pieces fill rows of 5, 4 and 3, and the last sets off at .88.
            return Spot(Numbers.Word(number), x, y, 300, 250, It(false),
            [
                It(true).Wobbles(8, .1f),
                .. Heap(number).Select((to, i) => (isChest ? Pic("🪙", x, y, 88).Floating() : Oval(x, y, 62, 62, Color.White, "#D9C8F2").Edged(5, "#C3AEE2"))
                    .Moves(x + to.X, y + 100 + to.Y, .08f * i, .35f)),
            ]);
        }
        // The six animals have to come first: the scene cuts this list at 6 and puts sail and
        // coral between the two halves. Eleven and twenty are never asked for.
        Node[] things =
        [
            Arms(620, 175, 400, 285), Arms(52, 345, -480, 320), Crab(-390, -25, -390, -98), Crab(500, -190, 480, -215), Fish(-240, 190, -250, 140), Fish(350, 190, 740, 380),
            // On deck and on the cabin.
            Numbered(11, -390, -215, false), Numbered(12, -80, -225, false), Numbered(12, 230, -215, true), Numbered(20, 620, -20, true),
        ];
        return On(Place.Wreck, Scene(
            new MultiSelectPart
            {
                itemlist = things,
                items = [.. things.Select(t => new Card { _identifier = t.Name })],
                problems =
                [
                    Ask("So many arms! Find all the octopuses.", "octopus"),
                    Ask("Find all the crabs.", "crab"),
                    Ask("Ten and two! Find all the twelves.", "twelve"),
                    Ask("Blub, blub! Find all the fish.", "fish"),
                ],
            },
            [
                Landscape(new(Place.Wreck), 1.5f, 0, -170),
                Pic("scenery/old ship", 150, -60, 1700).Floating(),
                .. things[..6],
                // A sail hangs before an octopus and the fish, and a coral before a crab.
                AsOne(Enumerable.Range(0, 5).Select(i => Box(-98 + i * 75, 165, 77, 250, 6, i % 2 == 0 ? "#F2929B" : "#FFF6EC", i % 2 == 0 ? "#D9707E" : "#EADCCB"))), Pic("🪸", 500, -300, 260).Floating(), Box(52, 290, 440, 30, 14, "#A9744A", "#7E5232"),
                .. things[6..],
                Box(0, 0, 2400, 1500, 480, Color.Clear).Edged(240, "#F2B544"),
                .. new Vector2[] { new(-890, 470), new(890, 470), new(890, -470) }.Select(at => Oval(at.X, at.Y, 60, 60, "#FFE29A", "#C98524")),
                Friend("mouse", -760, Pose.Point, 1.25f, -620),
            ]));
    }
}
