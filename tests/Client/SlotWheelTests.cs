/*
 * Checks that turning wheels stop where they are told to. The bonus wheel is driven directly
 * through its update method, step by step, and its angle is compared with the target. The prize
 * wheel is a reel of faces that runs in the world's frames; PrizeWheel builds it and Order reads
 * its faces back as text. In both kinds the result is given only after the wheel has begun to
 * turn, as with a reply that comes late.
 */
using Google.Protobuf.Collections;
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.IWheelBase;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class SlotWheelTests : IDisposable
{
    private readonly ClientRun _run = new();

    private World World => _run.World;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(true, 0, 360)]
    [InlineData(false, 0, 360)]
    [InlineData(true, .4f, 500)]
    [InlineData(false, .4f, 500)]
    public void A_wheel_lands_on_every_sector_and_may_start_again_at_once(bool counterclockwise, float speedUp, float slowDownOver)
    {
        // The braking gets weaker as its way gets longer: 25 / 720 is about .035 for 360 degrees,
        // and 25 / 1000 is .025 for 500.
        var wheel = new IWheelBase(new Node(World.Root))
        {
            wheelTransform = new Node(World.Root),
            bCounterclockwise = counterclockwise,
            fSpeedUp = speedUp,
            fWaitSpeedDown = slowDownOver,
            fSpeedDown = 25 / (2 * slowDownOver),
            vecWheelStart = [-1, 1, 2],
            vecWheelEnd = [-3, 2, 3],
        };
        World.RunFrame();
        int rests = 0;
        for (int sector = 0; sector < 12; sector++)
        {
            // Twelve sectors of 30 degrees, counted against the sign of the turn: sector 3 is 90
            // counterclockwise and -90 clockwise.
            float target = counterclockwise ? sector * 30 : -sector * 30;
            // The wheel is started again from inside its own finish callback, the earliest moment
            // possible. The next sector's WheelSpin then meets a wheel that is already started.
            wheel.actWheelFinishCB = () =>
            {
                rests++;
                wheel.WheelSpin();
            };
            wheel.WheelSpin();
            // Runs until this sector's rest has been counted; the step limit turns a wheel that
            // never stops into a failure instead of an endless loop.
            for (int step = 0; rests <= sector; step++)
            {
                Assert.True(step < 3000, "the wheel never rests");
                if (wheel.wheelBonusStep == WheelBonusStep.Loop && wheel.iWheelNowRound >= 2)
                {
                    // The end angle is set before the step changes, so the wheel never waits for
                    // its end with the last sector's angle.
                    wheel.fEndAngle = target;
                    wheel.wheelBonusStep = WheelBonusStep.WaitToEnd;
                }

                wheel.WheelBonusUpdate();
            }

            // Brings the difference into -180 to 180, so a full turn does not matter: an angle of
            // 359.95 with target 0 gives 899.95 % 360 - 180 = -.05. Adding 540 keeps the remainder
            // positive for negative differences.
            float off = (wheel.wheelTransform.Angle - target + 540) % 360 - 180;
            Assert.InRange(off, -.1f, .1f);
            Assert.Equal(WheelBonusStep.Start, wheel.wheelBonusStep);
        }
    }

    /// <summary>
    /// Faces are listed from the top down. Downward with hit 1 puts the 1 at index 3, the middle of
    /// seven; upward puts it at index 1, and again at 6, because five prizes repeat on seven faces.
    /// </summary>
    [Theory]
    [InlineData(WheelMgr.Direction.Downward, 1, -1, "3 4 0 1 2 3 4")]
    [InlineData(WheelMgr.Direction.Upward, 1, -1, "0 1 2 3 4 0 1")]
    [InlineData(WheelMgr.Direction.Downward, 2, 2, "4 0 1 2 3 4 0")]
    [InlineData(WheelMgr.Direction.Downward, 4, 0, "3 4 0 1 2 3 4")]
    public void A_prize_wheel_stops_with_the_prize_that_was_won_in_its_place(WheelMgr.Direction direction, int hit, int target, string order)
    {
        var wheel = PrizeWheel(direction, 5);
        int rests = 0;
        wheel.SetReelCB(null, _ => rests++, null);
        // Each id equals its index, so the symbols on the faces can be read directly as prizes.
        RepeatedField<PrizeWithId> prizes = [.. Enumerable.Range(0, 5).Select(id => new PrizeWithId { Id = id })];
        wheel.BtnCB_Spin();
        // The stop is asked for before any prize is known; the wheel has to keep turning until the
        // result arrives 100 frames later.
        wheel.BtnCB_SpinStop();
        World.Run(100);
        wheel.SetReelResultSymbol(0, prizes, hit, target);
        World.Run(300);
        Assert.Equal(1, rests);
        Assert.Equal(order, Order(wheel));
        Assert.Equal(WheelMgr.WheelState.WaitSpin, wheel.m_currentState);
    }

    [Fact]
    public void The_demonstration_lands_on_the_prize_that_it_is_told()
    {
        var demo = new DemoScene_Wheel(new Node(World.Root)) { wheelMgr = PrizeWheel(WheelMgr.Direction.Upward, 6) };
        World.RunFrame();
        // The wheel was built to stop upward, so the expected order also shows that the
        // demonstration can change the direction.
        demo.SetStopDirection_Downward();
        demo.Spin();
        World.Run(100);
        demo.SetReelResultSymbolInOrder(3);
        World.Run(300);
        Assert.Equal("5 0 1 2 3 4 5 0", Order(demo.wheelMgr));
    }

    private static string Order(WheelMgr wheel) => string.Join(' ', wheel.reelMgr.m_vecReel[0].m_vecReelFace.Select(face => face.m_iReelFaceSymbol));

    private WheelMgr PrizeWheel(WheelMgr.Direction direction, int prizes)
    {
        const float Height = 1;
        // Two more faces than prizes, so the first prizes appear twice on the reel.
        int faces = prizes + 2;
        var wheel = new WheelMgr(Node.Dormant(World.Root, "wheel"))
        {
            m_reelStopDirection = direction,
            m_fReelFaceHeight = Height,
            m_fLoopDistanceNormal = .3f,
            m_fStopPosOri = -3,
            m_iFirstStopTimes = 10,
            m_vecReelSprite = [.. Enumerable.Repeat(World.Art.White, prizes)],
            reelMgr = new Wheel_ReelMgr(new Node(World.Root)),
            reelData = new Wheel_ReelData(new Node(World.Root)),
        };
        var reel = new Wheel_Reel(new Node(World.Root)) { m_reelData = wheel.reelData };
        for (int i = 0; i < faces; i++)
        {
            // Faces are stacked from the top down: with seven, the first stands at 3 and the last
            // at -3, the same height as m_fStopPosOri.
            var place = new Node(reel.Node) { LocalPosition = new(0, -3 + (faces - 1 - i) * Height) };
            _ = new Sprite(place, World.Art.White);
            reel.m_vecReelFace.Add(new Wheel_ReelFace(place));
        }

        wheel.reelMgr.m_vecReel.Add(reel);
        // Attached only when reel, faces and data are in place, since the wheel wakes with what it
        // finds then.
        wheel.Node.Attach();
        World.RunFrame();
        return wheel;
    }
}
