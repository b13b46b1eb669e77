global using System.Diagnostics.CodeAnalysis;
global using System.Globalization;
global using Zor.Core;
