/*
 * Builds four games about where somebody hides. Helpers such as Hides, UnderTheBed and AtTheDoor
 * hand Playing a name, a touch area, the picture of the hidden one and the pieces of the found
 * one, and V8 sets them into question pages through Seeks. V5 gives a C3_L14_V5 six scenes with
 * three places each, V6 furnishes the places of a room made by WhereIs anew, and V7 puts cards
 * into a park and lays scenery over them. Questions and places are tied together by name or index,
 * so both sides have to be changed together.
 */
namespace Kestova.Camps;

// Gardens and rooms in which everybody hides where it is said.
public sealed partial class C3_L14
{
    /// <summary>Somebody is "behind", "in", "under" or "on" a thing, comes out when found, and hides again afterwards.</summary>
    static Node Hides(string name, string how, Sprite thing, float x, float y, float size, string? who = null, float aside = 0)
    {
        // The name is what a question's answer refers to, and who is the picture. They differ
        // where the picture is an emoji, as with "frog" and "🐸".
        who ??= name;
        // Where the feet are, and how tall somebody is beside the thing.
        var (dx, feet, tall) = how switch
        {
            "behind" => (.34f, -.44f, .72f),
            "in" => (0f, thing.Name switch { "🧺" => -.12f, "box front" => -.3f, _ => .02f }, .8f),
            "under" => (0f, -.5f, thing.Name == "🪑" ? .27f : .52f),
            // A tent is flat, and a chair has a back.
            _ => (0f, thing.Name switch { "⛺" => .05f, "🪑" => 0, "☂️" => .4f, _ => .3f }, .6f),
        };
        // The shift is a share of the size, like dx itself: behind a box of 480 with aside .2
        // somebody stands (.34 + .2) * 480, about 259, to the right. It has to be added before the
        // local functions run, since they and the touch area read dx.
        dx += aside;
        // Makes a new node at each call, because the hidden and the found picture both need one.
        // The scale follows the thing: in a box front of 520 it is .8 * 520 / 520 = .8, on a chair
        // of 600 it is .6 * 600 / 520, about .69.
        Node Who(Pose pose) => Friend(who, x + dx * size, pose, tall * size / 520, y + feet * size).Floating();
        // Who is behind a thing steps further aside by .3 of its size, and who is in it rises by
        // .14, about 73 for a box of 520. Under and on leave no such way out, so there somebody
        // only grows.
        Node Out() => how switch
        {
            "behind" => Who(Pose.Wave).Moves(x + (dx + .3f) * size, y + feet * size, 0, .4f),
            "in" => Who(Pose.Cheer).Moves(x + dx * size, y + (feet + .14f) * size, 0, .3f),
            _ => Who(Pose.Wave).Grows(1.25f, 0, .3f),
        };
        Node What() => Pic(thing, x, y, size);
        // A frog is seen between the legs of its chair.
        var isCovered = how is "behind" or "in" || thing.Name == "🪑" && how == "under";
        // The middle of the touch area lies halfway between thing and hider, so both can be
        // tapped. For "in" and "on" it is also raised and taller, as somebody looks out above: a
        // chair of 600 gets 630 by 780, moved up by 120. A covered hider comes before the thing in
        // both pictures and an uncovered one after it, so nobody jumps from back to front when
        // found.
        return Playing(name,
            x + dx * size / 2, y + (how is "in" or "on" ? .2f * size : 0), size * 1.05f, size * (how is "in" or "on" ? 1.3f : 1.05f),
            isCovered ? AsOne(Who(Pose.Stand), What()) : AsOne(What(), Who(Pose.Sit)),
            isCovered ? [Out(), What()] : [What(), Out()]);
    }

    // The same on near ground.
    static Node Hider(string name, string how, Sprite thing, float x, float size, string? who = null, float aside = 0) => Hides(name, how, thing, x, -430 + size * .47f, size, who, aside);

    // Between its leaves.
    static Node InATree(string who, float x, float size)
    {
        var y = -430 + size * .47f;
        Node Who(Pose pose) => Friend(who, x, pose, size / 1400, y + size * .08f).Floating();
        return Playing(who, x, y, size * .8f, size, AsOne(Pic("🌳", x, y, size), Who(Pose.Sit)), Pic("🌳", x, y, size), Who(Pose.Wave));
    }

    /// <summary>
    /// The height of the view and the bare room are fixed here for the pages of V8. The pieces can
    /// be listed one after another, and later ones lie over earlier ones.
    /// </summary>
    static Node Seeks(Place place, Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(place, hour, zoom, x, 50, with).Bare();

    // He stands up, and the bed with him.
    static Node UnderTheBed(string name, float x, float y, float size, bool isSeen)
    {
        Node Bed() => Near("wooden bed", x, y, size);
        // With isSeen false the bed stands alone at first, as in V5, where the line has to tell
        // where he is; V8 asks who is there, so he must be visible. When he is found the bed rises
        // by .66 of its size, from y -190 to about 298 for a bed of 740, and being drawn after him
        // it lies over him.
        return Playing(name, x, y - size * .1f, size * .9f, size * .6f,
            isSeen ? AsOne(Friend("panda", x, Pose.Lie, size / 1000, y - size * .39f), Bed()) : Bed(),
            Friend("panda", x, Pose.Cheer, size / 760, y - size * .28f), Bed().Moves(x, y + size * .66f, 0, .4f).Wobbles(5, .5f));
    }

    /// <summary>
    /// The name serves as the picture too, so it has to be one that Friend knows. Here the bed
    /// comes first and the friend after it, the other way round from UnderTheBed, and the touch
    /// area is moved up by a tenth of the size to take in who sits there.
    /// </summary>
    static Node OnTheBed(string name, float x, float y, float size)
    {
        Node Bed() => Near("wooden bed", x, y, size);
        Node Who(Pose pose) => Friend(name, x, pose, size / 1000, y - size * .06f).Floating();
        return Playing(name, x, y + size * .1f, size * .9f, size * .7f, AsOne(Bed(), Who(Pose.Sit)), Bed(), Who(Pose.Jump));
    }

    // Its door is open.
    static Node Tent(float x, float y, float size) => Near("orange tent", x, y, size);

    // Three places, and somebody is in one of them.
    public Node V5()
    {
        const string opening = "Everybody is hiding again! Listen, and look in the right place.";
        // The opening line serves as text and as voice, so the two can't drift apart. EndTutorial
        // says it before it runs Init. The questions, the scenes and the clips are filled in
        // below, once the table of scenes exists.
        var part = new C3_L14_V5
        {
            introtxt = opening,
            introClip = Spoken(opening),
            clipNo = Spoken("No, nobody is here."),
            wrongSign = WrongSign(200),
        };
        // Nobody is there.
        Node Empty(Sprite thing, float x, float y, float size) => Playing(thing.Name, thing, x, y, size, what => what.Wobbles(6, 0));
        (Backdrop Place, string Line, int Right, Node[] Places)[] scenes =
        [
            (new(Place.Bedroom), "Where is Panda? – He is under the bed.", 1,
            [
                Empty("closed box", -570, -170, 500),
                UnderTheBed("bed", 60, -190, 740, isSeen: false),
                Empty("🪑", 710, -140, 540),
            ]),
            (new(Place.Forest), "Where is Rabbit? – She is behind the stone.", 0,
            [
                Playing("stone", -480, -150, 560, 500,
                    Pic("🪨", -480, -180, 560),
                    Friend("rabbit", -480, Pose.Cheer, 1.05f, -430).Moves(-270, -430, 0, .3f), Pic("🪨", -480, -170, 620)),
                Empty("⛺", 160, -140, 600),
                Empty("🍄", 720, -180, 480),
            ]),
            (new(Place.LivingRoom, Mood.Evening), "Where is Mouse? – She is in the boot.", 2,
            [
                Empty("🧺", -560, -180, 500),
                Empty("closed box", -20, -180, 480),
                Playing("boot", 560, -110, 520, 560,
                    Pic("👢", 560, -150, 540),
                    Friend("mouse", 480, Pose.Cheer, .95f, -100).Moves(480, 0, 0, .3f), Pic("👢", 560, -110, 620)),
            ]),
            (new(Place.Beach, Mood.Evening), "Where is Zarir? – He is under the umbrella.", 0,
            [
                Playing("umbrella", -330, -30, 640, 640,
                    Pic("☂️", -330, -100, 620),
                    Pic("☂️", -330, -30, 760), Friend("zarir", -330, Pose.SitOnTheGround, .95f, -400, wears: "👒").Comes(0)),
                Empty("⛵", 230, -120, 560),
                Empty("🪣", 720, -190, 440),
            ]),
            (new(Place.Garden, Mood.Evening), "Where is Bear? – He is behind the tree.", 1,
            [
                Empty("🌻", -600, -90, 600),
                Playing("tree", 60, -60, 560, 640,
                    Pic("🌳", 60, -130, 540),
                    Friend("bear", 60, Pose.Cheer, 1.3f, -400).Comes(0), Pic("🌳", 60, -40, 700).Grows(.42f, 0, .4f).Moves(60, -260, 0, .4f)),
                Empty("🧺", 690, -170, 500),
            ]),
            (new(Place.CampSite, Mood.Night), "Where is Pip? – She is in the tent.", 2,
            [
                Empty("🪵", -590, -190, 500),
                Empty("🪣", -90, -190, 450),
                Playing("tent", 470, -60, 700, 560,
                    Tent(500, -80, 700),
                    Tent(470, 0, 880), Friend("pip", 470, Pose.Wave, .8f, -300).Comes(0)),
            ]),
        ];
        // The answer is the index of the right place as text, counted from zero. It has to agree
        // with the k that each place passes to ClickBtn below: Panda's 1 is the second of the
        // three places, the bed.
        part.problems = [.. scenes.Select(s => Ask(s.Line, $"{s.Right}"))];
        // In the order of the scenes, since NextQuestion picks the clip by questionNum. If the
        // list were shorter than the questions, the clip of the question before would stay.
        part.foundClips =
        [
            Spoken("Here I am! And here is my bed!", "panda"), Spoken("Here I am! You are good at this!", "rabbit"), Spoken("Here I am! It's warm in here.", "mouse"),
            Spoken("Here I am! Do you like my hat?", "zarir"), Spoken("Here I am! My tree is too small.", "bear"), Spoken("Here I am! Good night!", "pip"),
        ];
        // One scene a question, in the same order as the problems. The landscape goes in first so
        // that the places lie over it, and its side changes between 200 and -200 from scene to
        // scene.
        part.itemsList = [.. scenes.Select((s, i) => Later(Group("scene",
            0, 0, World.Width, World.Height,
            Landscape(s.Place, 1.35f, i % 2 == 0 ? 200 : -200, 60),
            Group("places", 0, 0, World.Width, World.Height, s.Places.Select((place, k) => place.Calls(part.ClickBtn, k))))).Bare())];
        // The scenes are all made with Later, so the first one has to be shown by hand.
        part.itemsList[0].Show();
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    // At night a cat looks for the mouse, and always where it has just been.
    public Node V6()
    {
        // The four place names are keys: Stands looks its spot up by them and seeks repeats them,
        // so they have to be spelled alike in all three.
        var room = WhereIs("mouse", "🐁", ("under the bed", "scenery/wooden bed"), ("behind the box", "closed box"), ("in the basket", "🧺"), ("on the chair", "🪑"));
        // With the group at zero, the x values given to Stands count from the middle of the room.
        room["places"].Position = default;
        // Entry i is the place the cat searches during question i. An entry that matches no place
        // name would simply leave that question without a cat.
        string[] seeks = ["", "under the bed", "behind the box", "in the basket", "on the chair", "behind the box", "under the bed", "on the chair"];

        // Furnishes a spot that WhereIs has made: it is moved, gets a new touch area, loses its
        // old children and is filled again. Thing, mouse and cat are therefore placed around the
        // spot's own zero, not around the room's.
        void Stands(string where, float x, Node thing, Node mouse, Func<Node> cat, bool isCovered)
        {
            var spot = room["places"][where];
            spot.Position = new(x, 0);
            spot.Get<Hitbox>()!.Size = new(430, 620);
            spot.DestroyChildren();
            // WithEachQuestion gets one node for every entry of seeks, and an empty AsOne() where
            // the cat is elsewhere, so that the positions still match the questions. The mouse
            // waits in a group made with Later.
            Node[] there = [WithEachQuestion(seeks.Select(at => at == where ? cat() : AsOne())), Later(Group("henry", 0, 0, 0, 0, mouse, new ComesNear { Zoom = 1.5f }))];
            // Behind and in: the thing is added last and covers cat and mouse. Under and on: it is
            // added first and they lie over it.
            foreach (var piece in isCovered ? [.. there, thing] : new[] { thing }.Concat(there)) spot.Add(piece);
        }

        Node Mouse(float x, float y, float size = 250) => Pic("🐁", x, y, size);
        // Stands takes this as a function and not as a finished node, because the cat can come to
        // a place twice, as under the bed at entries 1 and 6, and each time needs a node of its
        // own.
        static Node Cat(float x, float y, float size, Pose pose = Pose.Sit) => Friend("black cat", x, pose, size, y).Floating();
        // It has long legs, so that there is room below it.
        Stands("under the bed", -610, AsOne(
            Box(-290, -130, 34, 300, 10, "#D58B45", "#A9642C"), Box(290, -130, 34, 300, 10, "#D58B45", "#A9642C"),
            Near("wooden bed", 0, 130, 680)), Mouse(0, -160), () => Cat(0, -270, .75f, Pose.Lie), isCovered: false);
        Stands("behind the box", -110, Pic("closed box", 0, -110, 400), Mouse(195, -130).Mirrored(), () => Cat(0, -200, 1.05f), isCovered: true);
        Stands("in the basket", 395, Pic("🧺", 0, -90, 380), Mouse(0, 20), () => Cat(0, -90, .85f), isCovered: true);
        Stands("on the chair", 770, Pic("🪑", 0, -40, 500), Mouse(0, 100), () => Cat(0, 0, .8f), isCovered: false);
        room["mouse"].Position = new(130, -260);
        room["mouse"].Zoom = 1.25f;
        // The room's own backdrop goes because each question brings a landscape below: questions 0
        // to 3 the bedroom, shifted by 0 to 300, and 4 to 7 the garden with the moon, shifted by
        // 150 down to -150.
        room.Remove(room.Get<Backdrop>()!);
        // Then everything is carried out, for a game by moonlight.
        return room.Lying(WithEachQuestion(seeks.Select((_, i) => i < 4
            ? Landscape(new(Place.Bedroom, Mood.Evening), 1.4f, i * 100, 60)
            : AsOne(Landscape(new(Place.Garden, Mood.Night), 1.4f, 550 - i * 100, 60), Pic("🌕", 480, 360, 230))))).Bare();
    }

    // Everybody hides where it is said. Whoever is found comes out, waves, and hides again.
    public Node V7()
    {
        // The card keeps its capital for the answers, and the picture is the same name in small
        // letters, so this fits only friends whose two names agree; the others go through Small.
        // At size .62 the touch area is about 205 by 298, its middle about 149 above the feet.
        static Node Friendly(string name, float x, float size, float toX, float y = Ground) => Playing(name,
            x, y + 240 * size, 330 * size, 480 * size,
            Friend(name.ToLowerInvariant(), x, size: size, y: y),
            Friend(name.ToLowerInvariant(), x, size: size, y: y).Walks(toX).Does(Pose.Wave, .4f));
        // The small ones come near.
        static Node Small(string name, string who, float x, float feet, float size, float toX, float toY) => Playing(name,
            x, feet + 130 * size / .5f, 190, 260 * size / .5f,
            Friend(who, x, Pose.Sit, size, feet),
            Friend(who, x, Pose.Cheer, size, feet).Moves(toX, toY, 0, .4f).Grows(Math.Min(1.7f, .9f / size), 0, .4f).Does(Pose.Wave, .4f));

        var part = new C3_L14_V7 { isTutorial = true, rightClip = "fx:right" };
        // Each answer names two cards, parted by a comma without a space and spelled like the
        // names given to Playing. The first two questions are played through by StartTutorial, and
        // the third is the line that LeadOver says before it calls NextQuestion.
        var scene = part.LooksFor(Place.Park, [Near("stone bridge", 420, -166, 860), Oval(420, -335, 800, 130, "#8FD0FF", "#5DB5F2")],
            [
                Friendly("Bear", -755, .62f, -790),
                Friendly("Panda", -510, .62f, -470),
                Small("Mouse", "mouse", -270, -225, .68f, -270, -190),
                Small("Snail", "🐌", -95, -235, .68f, -75, -200),
                Small("Frog", "🐸", 240, -395, .43f, 190, -395),
                Small("Duck", "🦆", 590, -395, .68f, 520, -395),
                // Only her ears look out, so the stone can be touched as well.
                Playing("Rabbit", 800, -200, 290, 320,
                    Group("hides", 0, 0, 0, 0, Friend("rabbit", 800, size: .53f), Pic("🪨", 800, -230, 280)),
                    Friend("rabbit", 800, size: .53f).Walks(660).Does(Pose.Wave, .4f), Pic("🪨", 800, -230, 280)),
                Friendly("Owl", -480, .5f, -420, 170),
            ],
            ("Bear and Panda are behind the big tree.", "Bear,Panda"),
            ("Mouse and Snail are in the box.", "Mouse,Snail"),
            ("Ready? Now you find them! Two friends each time.", "Bear,Mouse"),
            ("Who is in the water? Find two friends!", "Frog,Duck"),
            ("Who can fly? Find them both!", "Owl,Duck"),
            ("Who has long ears, and who has a house on her back?", "Rabbit,Snail"),
            ("Who says tu-whoo, and who has two black ears?", "Owl,Panda"),
            ("Who is black and white, and who is very slow?", "Panda,Snail"),
            ("Find the little mouse and the big bear.", "Mouse,Bear"));
        Node[] hiding =
        [
            Pic("🌳", -640, 330, 1560),
            Stroke("M 0 0 C 70 -30 150 -40 290 -26", 34, "#9A6A4C", "#6E4434").At(-660, 140),
            Pic("box front", -175, -170, 500),
            // Whoever is in the water is wet up to the tummy.
            Cut("M -400 0 A 400 66 0 0 0 400 0 Z", 0, "#7CC6F9", "#5DB5F2").At(420, -334),
        ];
        // Added after the cards, these pieces lie over them, and they would catch the taps if they
        // stayed touchable. The loop has to run before Owl is brought to the front, or the tree
        // would cover her again.
        foreach (var place in hiding) scene.Add(place).Touchable = false;
        // First throws if no card bears the name, so a misspelled one shows as soon as the scene
        // is built.
        Node Spot(string name) => part.cardTransList.First(c => c.Name == name);
        // She sits before the leaves.
        Spot("Owl").ToFront();
        // One pair for each question that is only shown, in the same order, since StartTutorial
        // raises questionNum after each pair. The second card is marked 3 seconds after the first,
        // and the pair stays for the rest of the clip: 2 more seconds if it lasts 5. Another pair
        // here would move the lead-over line one question on.
        part.data = [new() { firstObj = Spot("Bear"), secondObj = Spot("Panda") }, new() { firstObj = Spot("Mouse"), secondObj = Spot("Snail") }];
        return scene.In(Mood.Evening);
    }

    // The door is open, and she is between it and the wall.
    static Node AtTheDoor(float x)
    {
        Node Rabbit(float at, Pose pose) => Friend("rabbit", at, pose, 1, -430).Meant();
        Node Door() => Near("open door", x, -30, 820).Mirrored();
        // The door comes last in both pictures, so the rabbit stays behind it even when she steps
        // 80 further out. The touch area reaches from x - 400 to x + 60 and so takes in her and
        // most of the way to the door's middle.
        return Playing("rabbit", x - 170, -60, 460, 740, AsOne(Rabbit(x - 250, Pose.Stand), Door()), Rabbit(x - 250, Pose.Wave).Moves(x - 330, -430, 0, .3f), Door());
    }

    // It is late. Everybody has found a better place, and Fox has no light.
    public Node V8()
    {
        // Within V8 this hides the class's own Fox, which would bring Pip along, and here she is
        // among the hiders. He holds the torch only in Pose.Hold; in the other poses his hands are
        // empty.
        static Node Fox(Pose pose = Pose.Think) => Friend("fox", -740, pose, 1, -430, pose == Pose.Hold ? "🔦" : null, "🎩").FacingRight();
        // The second value of a page is the name of the right hider and has to be one that a piece
        // on that page gives to Playing. The place isn't compared: with a frog under one chair and
        // a mouse on another, "mouse" alone decides. No name may therefore stand twice on a page.
        var quiz = By(new C3_L03_V8(), () => AskOnPages(Place.Bedroom, "fox",
            new("Who is under the bed?", "panda", Seeks(Place.Bedroom, Mood.Evening, 1.4f, 0, Fox(Pose.Hold), UnderTheBed("panda", -240, -200, 520, isSeen: true), OnTheBed("mouse", 320, -200, 520), Hider("zarir", "in", "box front", 780, 340))),
            new("Who is behind the door?", "rabbit", Seeks(Place.Room, Mood.Evening, 1.5f, 0, Fox(), Hider("mouse", "on", "🪑", -240, 480), Hider("owl", "on", "⏰", 180, 360), AtTheDoor(740))),
            new("Who is in the box?", "zarir",
                Seeks(Place.LivingRoom, Mood.Evening, 1.4f, 100, Fox(Pose.Hold), Hider("panda", "behind", "closed box", -240, 480, aside: .2f), Hider("mouse", "in", "👢", 740, 480, aside: -.13f), Hider("zarir", "in", "box front", 290, 520))),
            new("Who is on the chair?", "mouse", Seeks(Place.Kitchen, Mood.Night, 1.5f, 0, Fox(), Hider("frog", "under", "🪑", -240, 560, "🐸"), Hider("zarir", "in", "box front", 760, 420), Hider("mouse", "on", "🪑", 260, 600))),
            new("Who is under the umbrella?", "pip", Seeks(Place.Bedroom, Mood.Rain, 1.6f, 0, Fox(Pose.Shrug), Hider("mouse", "on", "☂️", -240, 480), Hider("owl", "on", "⏰", 760, 360), Hider("pip", "under", "☂️", 250, 740))),
            new("Ready or not, here I come! Who is in the basket?", "zarir",
                Seeks(Place.LivingRoom, Mood.Night, 1.4f, -100, Fox(Pose.Hold), Hider("panda", "behind", "🪴", 220, 560), Hider("rabbit", "in", "box front", 740, 420), Hider("zarir", "in", "🧺", -250, 540))),
            new("Where is Rabbit? – Behind the door.", "rabbit", Seeks(Place.Kitchen, Mood.Evening, 1.4f, 0, Fox(), AtTheDoor(30), Hider("duck", "in", "🪣", 390, 380, "🦆"), Hider("cat", "in", "box front", 760, 420, "🐈"))),
            // He is sure that nobody sees him.
            new("Where is Panda? Can you find him?", "panda", Seeks(Place.LivingRoom, Mood.Evening, 1.5f, 100, Fox(Pose.Shrug), Hider("mouse", "in", "👢", -240, 460, aside: -.13f), Hider("frog", "under", "🪑", 760, 520, "🐸"),
                Playing("panda", 260, -170, 400, 520, AsOne(Friend("panda", 260, Pose.Eyes, .75f, -430), Pic("🪴", 260, -340, 190)), Friend("panda", 260, Pose.Laugh, 1.2f, -430), Pic("🪴", 260, 330, 230)))),
            new("Who is on the clock?", "owl", Seeks(Place.Bedroom, Mood.Night, 1.4f, 0, Fox(Pose.Hold), Hider("pip", "under", "☂️", -240, 560), Hider("mouse", "on", "🪑", 760, 460), Hider("owl", "on", "⏰", 250, 520))),
            new("I can see you in the boot! Who is it?", "mouse",
                Seeks(Place.Room, Mood.Night, 1.5f, -100, Fox(Pose.Point), Hider("duck", "in", "🪣", -240, 400, "🦆"), Hider("rabbit", "in", "box front", 760, 420), Hider("mouse", "in", "👢", 250, 640, aside: -.13f)))));
        // The last picture is built with Friend, as nobody in it is to be found. Pip comes after
        // the tent in the list so that she is seen before it, and she says the closing line.
        return WithCounter(quiz, Seeks(Place.CampSite, Mood.Night, 1.4f, 0, Tent(30, 40, 1050), Friend("pip", 30, Pose.Beckon, 1, -400),
            Friend("fox", -690, Pose.Mouth, 1.05f, -430, wears: "🎩").FacingRight().Feels(Feeling.Surprised), Friend("panda", 720, Pose.Laugh, 1.05f, -430)))
            .Ends("pip", "Here I am! Come in!");
    }
}
