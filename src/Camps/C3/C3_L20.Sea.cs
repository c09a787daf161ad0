using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What there is on the ocean, in it and below it.
public sealed partial class C3_L20
{
    public Node V1()
    {
        // For Pip, who can't walk on water.
        static Node Pier() => AsOne(Box(-860, -470, 46, 260, 10, "#A9704A", "#7F5233"), Box(-590, -470, 46, 260, 10, "#A9704A", "#7F5233"), Plank(-760, -400, 520, 84));
        static Node Tree(Node monkey) => AsOne(Landscape(new(Place.Garden), 1.4f, -300, 60), Pic("🌳", 650, 130, 900).Floating(), monkey);
        return Tracing(
            ("o", Taught("ocean", "O is for ocean!")),
            ("o", new("octopus", "octopus", "o, o, octopus!", "")),
            ("O", new("orange", "🍊", "o, o, orange!", ""))).In(
                // A surfer, and then he has his wave.
                (Ocean(Mood.Day, 100, Pier(), Friend("fox", 650, Pose.Think, .95f, -275).Floating(), Pic("canoe", 650, -200, 540).Floating(), Swell(650, -330, 640)),
                    Ocean(Mood.Day, 100, Pier(), Friend("fox", 640, Pose.Fly, .42f, 235).Floating())),
                (Ocean(Mood.Evening, 200, Pier(), Pic("🫧", 650, -30, 330).Floating(), Swell(650, -190, 460)), Ocean(Mood.Evening, 200, Pier())),
                (Tree(Friend("🐒", 650, Pose.Sit, .75f, -400).Feels(Feeling.Hungry)), Tree(Friend("🐒", 650, Pose.Cheer, .7f, -400))));
    }

    // Each of them is seen from near while it is told about, and does something.
    public Node V2()
    {
        var part = new C3_L20_V2 { quizAnswersList = [4, 2, 6, 1, 5, 3], clipRight = "fx:right" };
        (string Name, Sprite Picture, float X, float Y, float Size, string Line, Node Does)[] things =
        [
            ("ship", PictureOf("ship"), -300, 150, 620, "It's very big. Lots of people can go on it.", AsOne(
                new[] { "bear", "🐥", "rabbit", "panda", "pip" }.Select((who, i) => Friend(who, -190 + i * 95, Pose.Wave, .2f, i is 1 or 2 or 3 ? 72 : 30).Floating()))),
            ("canoe", PictureOf("canoe"), -240, -180, 330, "It's small and long. Two friends can sit in it.", AsOne(
                Friend("🐁", -60, Pose.Wave, .42f, 0).Floating(),
                Friend("🐁", 60, Pose.Wave, .42f, 0).Floating())),
            ("captain", PictureOf("captain"), 770, -160, 400, "He has a black hat. He is the boss on the ship.", AsOne(Pic("📣", -125, 20, 130).Floating(), Pic("🎵", -90, 150, 90).Floating())),
            ("anchor", PictureOf("anchor"), 130, -285, 290, "It's heavy. It stops the ship.", AsOne(Friend("🦀", 150, Pose.Cheer, .45f, -130).Floating(), Pic("💦", 10, 160, 130).Floating())),
            ("island", PictureOf("island"), 250, 150, 430, "There is water all around it. You can see a tree there.", AsOne(Friend("🐒", 100, Pose.Wave, .42f, -110).Floating())),
            ("octopus", "octopus", 470, -130, 330, "He has eight arms, and he can swim.", AsOne(Pic("🫧", -130, 130, 130).Floating(), Pic("🫧", 140, 170, 110).Floating())),
        ];
        Tell(part, ["Here is the ocean! Look and listen.", .. things.Select(t => t.Line)]);
        part.itemsHighlight = [.. things.Select(t => Later(Group("glad", 0, 0, t.Size, t.Size, new PopUp(), t.Does)))];
        var view = new Node("view")
        {
            With =
            {
                new ViewsOfLines { Views = [new(0, 0, 1), .. things.Select(t => new Vector3(t.Name == "canoe" ? -120 : t.X, t.Y, t.Size > 500 ? 1.5f : 2))] },
                Landscape(new(Place.Sea), 1.25f, 0, 60),
                Waves(Mood.Day, 60),
                Plank(0, -440, 2600, 290),
                Host(),
                things.Select((t, i) => Group(t.Name,
                    t.X, t.Y, t.Size, t.Size * .8f, new Shape { Color = Color.Clear },
                    Pic("soft light", 0, 0, t.Size * 1.3f).Floating(),
                    Pic(t.Picture, 0, 0, t.Size * .95f).Floating(),
                    t.Name is "ship" or "canoe" or "octopus" ? Swell(0, t.Size * (t.Name == "octopus" ? -.4f : t.Name == "canoe" ? -.25f : -.33f), t.Size * 1.1f) : null,
                    part.itemsHighlight[i]).Calls(part.ClickItem, i + 1)),
            },
        }.Fill();
        return On(Place.Sea, Scene(part, view));
    }

    // Everything has found a place on the ground, and Fish has found Bear's guitar.
    public Node V5()
    {
        static Node Sand() => Oval(-640, -385, 520, 130, "#E9E2C8", "#C9C3AC");
        return new CardQuizPart().LooksFor(Place.UnderSea,
            [
                Landscape(new(Place.UnderSea), 1.25f, -100, 40),
                Near("coral garden", 330, -190, 460),
            ],
            [
                Spot("anchor", -640, -190, 320, 340,
                    AsOne(Pic("⚓", -640, -200, 360).Turned(24), Sand()),
                    Pic("⚓", -640, -200, 360).Turned(24).Turns(0, .1f, .4f).Moves(-640, -40, .1f, .8f), Sand()).Nearer(1.15f),
                Spot("box", -200, -270, 290, 230,
                    Pic("📦", -200, -260, 300),
                    Pic("open-box", -200, -250, 330), Pic("🫧", -200, -60, 170).Moves(-180, 700, .2f, 3)).Nearer(1.15f),
                Spot("crab", -200, -65, 240, 170,
                    Friend("🦀", -200, Pose.Stand, .5f, -130).Floating(),
                    Friend("🦀", -200, Pose.Dance, .5f, -130).Floating().Moves(-330, -110, .1f, .4f).Moves(-70, -110, .6f, .5f).Moves(-200, -130, 1.2f, .4f)).Nearer(1.15f),
                Spot("shell", 120, -290, 200, 200,
                    Pic("🐚", 120, -290, 210),
                    Pic("🐚", 120, -290, 210), Pic("🌊", 120, -120, 150).Comes(.2f), Pic("🎵", 220, 0, 90).Comes(.6f)).Nearer(1.15f),
                Spot("guitar", 700, -130, 230, 330,
                    Pic("🎸", 700, -120, 400),
                    Pic("🎸", 700, -120, 400).Turns(12, .1f, .3f).Turns(-12, .5f, .3f).Turns(0, .9f, .3f),
                    Pic("🎵", 560, 170, 120).Comes(.2f),
                    Pic("🎶", 830, 200, 120).Comes(.6f)),
                Spot("fish", 620, 120, 250, 200,
                    Pic("🐠", 620, 110, 270),
                    Pic("🐠", 620, 110, 270).Moves(300, 250, .1f, .7f).Moves(620, 110, 1, .7f)),
            ],
            ("It's heavy, and the ship needs it. Where is the anchor?", "anchor"),
            ("Who can pinch your toes?", "crab"),
            ("Our box is in the ocean, too. Can you find it?", "box"),
            ("You can hear the sea in it.", "shell"),
            ("Who plays music here? She has no hands!", "fish"),
            ("Oh no! Where is Bear's guitar?", "guitar"));
    }

    // Who is at sea needs something, and gets it when its name is read.
    public Node V6()
    {
        const float foot = -400;
        Sprite Of(string word) => Words.First(w => w.Text == word).Picture!;
        static Backdrop Sea(Mood hour = Mood.Day) => new(Place.Sea, hour);
        static Node Water(Mood hour = Mood.Day) => Waves(hour, -250);
        return AskOnPages(Place.Island, "panda",
            ToRead("Panda wants to see the whole world. He needs a big [ship]!", "island, anchor", "Toot, toot! Here we go.", Sea(), 1.3f,
                Friend("panda", -230, Pose.UseATelescope, 1.3f, foot).FacingRight(), Pic(Of("ship"), -900, -20, 900).Floating().Moves(-200, -20, .1f, 1.4f), Water()),
            ToRead("Row, row, row! Mouse has a very small boat. It's a [canoe].", "captain, ship", "Mouse is faster than the fish!", Sea(Mood.Evening), 1.2f,
                Friend("mouse", -230, Pose.Row, 1.5f, foot), AsOne(Friend("mouse", -200, Pose.Cheer, 1.2f, -210).Floating(), Pic(Of("canoe"), -200, -180, 900).Floating()).Moves(60, 0, .2f, 1.4f),
                Pic("🐟", -700, -200, 230).Mirrored().Floating().Bobs(0, 90, .3f).Bobs(0, 90, 1.1f), Water(Mood.Evening)),
            ToRead("Stop, stop! The ship is swimming away. Drop the [anchor]!", "canoe, island", "Plop! Now the ship stays here.", Sea(), 1.4f,
                AsOne(Pic(Of("ship"), -60, 30, 760).Floating().Moves(60, 30, .3f, 3), Water(), Scenic.Plank(-760, -430, 620, 60), Friend("panda", -700, Pose.Run, 1, foot).FacingRight()),
                Pic(Of("ship"), 60, 60, 700).Floating(), Pic(Of("anchor"), -500, 500, 560).Floating().Moves(-500, -60, .1f, .6f), Water(), Pic("💦", -500, -230, 330).Floating().Comes(.7f)),
            ToRead("One tree, some sand, and water all round! It's an [island].", "captain, canoe", "Coconuts for everybody!", Sea(Mood.Evening), 1.3f,
                Friend("panda", -230, Pose.PointUp, 1.3f, foot), Pic(Of("island"), -200, -20, 900).Floating(), Water(Mood.Evening)),
            ToRead("Left! Right! Stop! Who is shouting? It's the [captain]!", "anchor, ship", "Aye, aye, Captain!", new(Place.ShipDeck), 1.2f,
                AsOne(Friend("panda", -430, Pose.Ears, 1.2f, foot), Friend("mouse", 130, Pose.Ears, 1.2f, foot)), Pic(Of("captain"), -130, -20, 840), Friend("mouse", -700, Pose.Cheer, 1, foot)));
    }
}
