/*
 * Builds a packing game: five things are shown and told one after another, then dragged into a
 * suitcase. V2 keeps them in one table and derives the told pages, the spoken lines, the slots and
 * the packed pictures from it, so a thing has the same index in them all. The nodes refer to each
 * other, which fixes the order of building: packed pictures first, then the open suitcase, then
 * the closed one, which is hung on the last packed picture.
 */
namespace Kestova.Camps;

// Pip shows what she takes along, and the suitcase is so full that she has to sit on it.
public sealed partial class C3_L21
{
    /// <summary>
    /// A row serves both halves of the game: Told and Page belong to the showing, Asked and Then to
    /// the packing. Then is drawn from the middle of the slot, not of the page, so the butterfly
    /// starts 30, 20 away from the centre of the packed T-shirt.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Told, Node Page, string Asked, Node Then)[] things =
        [
            ("T-shirt", "👕", "This is my green T-shirt.",
                // It isn't her size.
                View(Place.Bedroom, 1.6f, 200, 0,
                    Friend("pip", 0, Pose.Stand, 1.5f, -400).Feels(Feeling.Proud),
                    Pic("👕", 0, -190, 820),
                    Friend("🐁", 560, Pose.Laugh, 1, -400)),
                "Let's pack! First the T-shirt.",
                Pic("🦋", 30, 20, 110).Moves(260, 330, .3f, 1.6f).Leaves(1.9f)),
            ("shoes", "two shoes", "These are my shoes for the beach.",
                View(Place.Bedroom, 1.5f, -300, 0,
                    Pic("🪣", -660, -270, 320),
                    Friend("pip", -60, Pose.Stand, 1.35f, -270).Feels(Feeling.Proud),
                    // She has grown into them a little.
                    Pic("👟", -210, -270, 400),
                    Pic("👟", 110, -290, 400),
                    Friend("🦀", 580, Pose.Wave, 1.2f, -400)),
                "Now the shoes. Where do they go?",
                Friend("🦀", 0, Pose.Wave, .3f, -10).Floating()),
            ("camera", "📷", "I can take pictures with my camera.",
                View(Place.Bedroom, 1.5f, 300, 0,
                    Pic("🧸", -430, -170, 560),
                    Pic("🕶️", -430, 10, 240),
                    Friend("pip", 360, Pose.TakeAPhoto, 1.55f, -440),
                    Pic("✨", 60, 160, 260).Comes(.8f).Leaves(1.1f).Comes(1.8f).Leaves(2.1f)),
                "The camera goes in, too.",
                Pic("✨", 20, 20, 260).Comes(.2f).Leaves(.5f)),
            ("teddy", "🧸", "Teddy wants to fly with me!",
                View(Place.Bedroom, Mood.Evening, 1.4f, 0, 0,
                    Friend("pip", -60, Pose.Throw, 1.3f, -440).AtIt().Feels(Feeling.Happy).Looks(4, 8),
                    AsOne(Pic(Wing, 190, 60, 300).Mirrored().Turned(40), Pic(Wing, -190, 60, 300).Turned(-40), Pic("🧸", 0, 0, 360))
                        .At(330, -60).Moves(390, 250, .1f, .7f).Moves(330, 200, .9f, .6f).Moves(390, 260, 1.5f, .6f)),
                "Good night, Teddy! Put him in the suitcase.",
                Pic("💤", 90, 90, 110).Comes(.3f)),
            ("passport", PictureOf("passport"), "And here is my passport. I need it!",
                View(Place.Bedroom, Mood.Evening, 1.7f, -260, 0,
                    Pic("passport of 🐥", -230, -20, 860).Turned(-5),
                    Friend("pip", 560, Pose.Cheer, 1.45f, -460).Feels(Feeling.Proud)),
                "The passport comes last. Put it in the suitcase!",
                Pic("💛", 60, 80, 90).Comes(.2f)),
        ];
        // The number of things is also the index of the first packing line, as the told lines come
        // before it.
        var part = new C3_L21_V2 { intersectionNo = things.Length };
        Tell(part, [.. things.Select(t => t.Told), .. things.Select(t => t.Asked)]);
        part.introItemsList = [.. things.Select(t => Group(t.Name, 0, 0, World.Width, World.Height, Later("right", t.Page)))];
        part.introPanel = new Node("told") { With = { part.introItemsList } }.Fill();
        // The zero size and place let the packed picture sit in the middle of whichever slot it is
        // put into.
        part.packedList = [.. things.Select(t => Later(Group("packed", 0, 0, 0, 0, new Springy(), Pic(t.Picture, 0, 0, 250), t.Then)))];
        // The next place shines.
        static Node Ring(Color inside, float x = 0, float y = 0) => Oval(x, y, 190, 190, inside).Edged(9, Color.White);
        (float X, float Y)[] places = [(-478, 110), (-213, 110), (-346, -118), (215, 0), (475, 0)];
        // Four lines for five things: the passport has none, because the closing of the suitcase
        // follows it. Lines and pages go by the index of the thing, so the crab in the shoe must
        // stay second.
        part.placedLines = ["Teddy likes it, too!", "Shh! The crab is asleep in my shoe.", "Click! That's me!", "He's asleep already."];
        part.placedPages =
        [
            View(Place.Bedroom, 1.7f, 200, 0, Pic("🧸", 0, -30, 860).Floating(), Pic("👕", 0, -190, 700).Floating()),
            View(Place.Bedroom, 1.7f, -300, 0, Friend("🦀", 130, Pose.Sleep, 1.3f, -130).Floating(), Pic("👟", 0, -190, 1000).Floating(), Pic("💤", 430, 260, 260).Comes(.3f)),
            View(Place.Bedroom, Mood.Evening, 1.7f, 300, 0, AsOne(
                Box(0, 30, 940, 760, 20, "#FFFFFF", "#E8EDF7"),
                Group("photo", 0, 60, 860, 620, new Mask { Radius = 10 }, Box(0, 0, 880, 640, 0, "#8FD0FF", "#4F9BF5"), Friend("pip", 0, Pose.Stand, 3, -1030).Meant())).Turned(-5)),
            View(Place.Bedroom, Mood.Night, 1.7f, 0, 0, Pic(openSuitcase, 0, -90, 860).Floating(), Pic("🧸", 0, -40, 400), Pic("nightcap", 10, 135, 250), Pic("💤", 260, 260, 260).Comes(.3f)),
        ];
        // Works on the pages themselves: the result of Later isn't stored, so this relies on Later
        // handing back the node it was given.
        foreach (var page in part.placedPages) Later(page!).Touchable = false;
        // The middle of the open suitcase. The places count from it, so the T-shirt's slot lies at
        // -273, 272, and the whole suitcase can be moved here.
        const float x = 205, y = 162;
        var host = Host();
        // Reads packedList and places by index, so packedList must be filled by now, and a sixth
        // thing without a sixth place would throw.
        var open = AsOne(
        [
            Pic("suitcase from above", x, y, 1420),
            AsOne([new TurnsWithQuestions { First = things.Length }, .. places.Select(at => Later(Ring("#FFD23F", x + at.X, y + at.Y)))]),
            .. things.Select((t, i) => Group($"place of {t.Name}",
                x + places[i].X, y + places[i].Y, 235, 225,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                Ring("#C9A98055").With(new Instead { of = part.packedList[i] }),
                part.packedList[i])),
        ]);
        // Takes the place of both the host and the open suitcase, so those must exist before it.
        // The times fit together: Pip first lands at .5, when the suitcase trembles, jumps, and
        // comes down again at 1.15, just after it trembles at 1.1 and she changes to sitting.
        var closed = Later(View(Place.Bedroom, Mood.Night, 1.4f, 0, 0,
            new Instead { of = host },
            new Instead { of = open },
            Pic("🧸", -390, -60, 330).Turned(-50),
            Pic("👕", 560, -200, 280).Turned(70),
            Friend("pip", 60, Pose.Jump, 1.25f, 330).Floating().Feels(Feeling.Effort).Moves(60, 20, .2f, .3f).Moves(60, 150, .6f, .25f).Moves(60, -30, .9f, .25f).Does(Pose.SitOnTheGround, 1.1f).Feels(Feeling.Proud, 1.4f),
            Pic("full suitcase", 60, -190, 900).Floating().Trembles(.5f).Trembles(1.1f)));
        // Can't be done where packedList is made: closed needs open, and open needs the packed
        // pictures. The last one is the passport, so it must stay the last row.
        part.packedList[^1].Add(new ComesAlive { Does = closed });
        // Zip gives the things and the umbrella their places in the row below, out of order: the
        // T-shirt gets place 3, at 255, and the umbrella place 2, at 30. The umbrella's index is
        // 5, and the slots end at 4. Zip stops at the shorter list, so one more thing without one
        // more place would drop the umbrella.
        part.quizPanel = Later(new Node("packing")
        {
            With =
            {
                open,
                // It never rains there.
                things.Select(t => t.Picture).Append("🌂").Zip([3, 0, 4, 1, 5, 2], (thing, place) => (thing, place)).Select((lies, i) => DropQuiz.Lying(lies.thing, i, -420 + lies.place * 225, -258, 205)),
                closed,
            },
        }.Fill());
        // The sign is assigned and passed in one go, so the part and the Scene hold the same node.
        return On(Place.Bedroom, Scene(part, new DragDropPart(), Landscape(Place.Bedroom, 1.5f, 260, 130), part.quizPanel, host, AsOne(part.placedPages), part.introPanel, part.wrongSign = WrongSign(150)));
    }
}
